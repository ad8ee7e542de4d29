/*
 * Edits the message shown after a file has expired, with a character count and buttons to cancel
 * or save. The text lives in useFormState under a draft key for the file and starts from the given
 * message. Saving hands a non-empty text to the caller, and cancelling drops the draft first;
 * closing the form is up to the caller in both cases.
 */
import {useRef, useState} from 'react';
import {StyleSheet, type TextInput, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {notices} from '@/navigation/notices';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {PaperTextInput} from '@/src/app/Components/fields/PaperTextInput';
import {useAutoFocus} from '@/src/app/Components/fields/useAutoFocus';
import {useFormState} from '@/src/app/Components/fields/useFormState';
import {Header} from '@/src/app/Components/texts/Header';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {expirationStyles} from './expirationStyles';

/**
 * Limits the input and also feeds the counter, so the two agree: 120 characters show as "120/300".
 */
const MAX_CHARACTERS = 300;

/**
 * The key contains the flow's id, so a text begun for one file doesn't turn up in another: the id
 * "a1" gives "expirationMessage.a1".
 */
export const messageDraft = (flowId: string) => `expirationMessage.${flowId}`;

interface ExpirationMessageFormProps {
  flowId: string;
  message?: string;
  onCancel(): void;
  /** Never called with an empty text. */
  onSave(message: string): void;
}

export function ExpirationMessageForm({flowId, message, onCancel, onSave}: ExpirationMessageFormProps) {
  // The draft needn't be deleted after saving: the form then starts with the saved text, which is the same.
  const form = useFormState({initialValues: {text: message ?? ''}, draft: messageDraft(flowId)});
  const {text} = form.values;
  // A message that is there but empty is marked at once, while an undefined one isn't marked until
  // the field has been left empty.
  const [isLeftEmpty, setLeftEmpty] = useState(message === '');
  const field = useRef<TextInput>(null);
  // The delay leaves the sheet time to open before the keyboard comes up.
  useAutoFocus(field, {afterMs: 700});
  const cancel = () => {
    // Without this, the cancelled text would come back as the draft the next time the form opens
    // for this file.
    form.forgetDraft();
    onCancel();
  };
  // With an empty text the user gets a notice and the form stays as it is, since onSave isn't
  // called.
  const save = () => (text ? onSave(text) : void notices.error('Enter a message to save.'));

  return (
    <View style={expirationStyles.panel} testID={TestIds.FLOW.CONFIGURE.EXPIRATION.MESSAGE._CONTENT}>
      <Header>Expiration message</Header>
      <PaperText style={Typography.body16}>This message will appear after your smart file expires.</PaperText>
      <PaperTextInput
        ref={field}
        mode="outlined"
        label="Message"
        accessibilityLabel="Message"
        placeholder="E.g. This file has expired, please contact me for access."
        multiline
        numberOfLines={4}
        maxLength={MAX_CHARACTERS}
        value={text}
        onChangeText={form.handleChange('text')}
        error={isLeftEmpty}
        onFocus={() => setLeftEmpty(false)}
        onBlur={() => setLeftEmpty(!text)}
        style={styles.field}
      />
      <PaperText style={[Typography.caption12, styles.count]}>{`${text.length}/${MAX_CHARACTERS}`}</PaperText>
      <View style={expirationStyles.buttons}>
        <QNActionButton theme="secondary" text="CANCEL" onPress={cancel} />
        <QNActionButton text="SAVE" onPress={save} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  field: {marginTop: 16},
  count: {marginTop: 4, textAlign: 'right', color: Colors.GREY._TWO},
});
