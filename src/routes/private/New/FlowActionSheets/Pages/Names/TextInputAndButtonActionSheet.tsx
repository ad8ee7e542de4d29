/*
 * Edits a page name as a local draft and hands it to the caller on SAVE or on the keyboard's done
 * key, which share one handler. The draft starts from the given name and is not reset if that prop
 * changes while the sheet is open. A name that passes the check goes to onDone, and then the sheet
 * closes itself.
 */
import {useRef, useState} from 'react';
import {StyleSheet, type TextInput, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {PresetTextInput} from '@/src/app/Components/fields/PresetTextInput';
import {useAutoFocus} from '@/src/app/Components/fields/useAutoFocus';
import {PagesActionSheet} from '@/src/app/Components/sheets/PagesActionSheet';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface PageNameProps {
  title: string;
  name: string;
  /**
   * When true, an empty name is refused with an error under the field. Otherwise the empty name is
   * passed to onDone.
   */
  isMandatory?: boolean;
  /** Selects the name, so that the first letter replaces it. */
  isNameSelected?: boolean;
  onDone(name: string): void;
  onClose(): void;
}

/** Asks for the name of a page. */
export function TextInputAndButtonActionSheet({title, name, isMandatory = false, ...props}: PageNameProps) {
  const {isNameSelected = false, onDone, onClose} = props;
  const {actionSheetRef, close} = useUltraActionSheet();
  const [value, setValue] = useState(name);
  // Turns true at the first edit and stays true until the sheet is unmounted, which switches
  // selectTextOnFocus off for good.
  const [isChanged, setChanged] = useState(false);
  const [error, setError] = useState('');
  const field = useRef<TextInput>(null);
  const cancelFocus = useAutoFocus(field, {isTextSelected: isNameSelected});

  const onChangeText = (text: string) => {
    cancelFocus(); // a later focus would select the typed text
    // An error lasts only until the next edit. The name is checked again on submit, not while
    // typing.
    setError('');
    setValue(text);
    setChanged(true);
  };
  const onSubmitPress = () => {
    // Returning here skips both onDone and close, so the sheet stays open with the error.
    if (isMandatory && !value) return setError('Please add a page name');
    onDone(value);
    close();
  };

  return (
    <PagesActionSheet actionSheetRef={actionSheetRef} title={title} onClose={onClose}>
      <View style={styles.body}>
        <PaperText style={[Typography.body16, styles.note]}>FYI, page names are visible to clients.</PaperText>
        <PresetTextInput
          inputRef={field}
          label="Page name"
          value={value}
          error={error}
          // Android would select the name again while the member types, and the next letter would replace it.
          selectTextOnFocus={isNameSelected && !isChanged}
          onChangeText={onChangeText}
          returnKeyType="done"
          onSubmitEditing={onSubmitPress}
          testID={TestIds.FLOW.BUILDER._PAGE_NAME_FIELD}
        />
        <QNActionButton text="SAVE" size="large" onPress={onSubmitPress} />
      </View>
    </PagesActionSheet>
  );
}

const styles = StyleSheet.create({
  body: {paddingHorizontal: 14, paddingBottom: 24, gap: 12},
  note: {color: Colors.GREY._TWO},
});
