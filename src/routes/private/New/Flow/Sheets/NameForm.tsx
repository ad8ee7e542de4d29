/*
 * Draws the sheet with one name field and a save button that the rename and template sheets share.
 * The caller creates the sheet and passes it in, and this component keeps only the typed text. The
 * save button and the keyboard's done key lead to the same `submit`, which hands the name to
 * `onSubmit` through `sheet.answer`.
 */
import {type ReactNode, useRef, useState} from 'react';
import {StyleSheet, type TextInput, View} from 'react-native';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {PaperTextInput} from '@/src/app/Components/fields/PaperTextInput';
import {useAutoFocus} from '@/src/app/Components/fields/useAutoFocus';
import {ActionsUltraActionSheet} from '@/src/app/Components/sheets/ActionsUltraActionSheet';
import {ConfirmationSheetStyles} from '@/src/app/Components/sheets/ConfirmationSheetStyles';
import {Header} from '@/src/app/Components/texts/Header';
import type {useFlowSheet} from './useFlowSheet';

interface NameFormProps {
  sheet: ReturnType<typeof useFlowSheet>;
  title: string;
  label: string;
  placeholder: string;
  initialName?: string;
  /** Selects the initial name, so that the first letter replaces it. */
  isNameSelected?: boolean;
  leastCharacters: number;
  testID: string;
  saveTestID?: string;
  onSubmit(name: string): void;
  /** A note below the field. */
  children?: ReactNode;
}

export function NameForm({sheet, title, initialName = '', leastCharacters, onSubmit, ...props}: NameFormProps) {
  // Undefined until the first edit, which is different from a field that was emptied.
  const [typed, setTyped] = useState<string>();
  // `??` keeps an emptied field empty; with `||`, deleting the last letter would bring the initial
  // name back.
  const name = typed ?? initialName;
  const field = useRef<TextInput>(null);
  const cancelFocus = useAutoFocus(field, {isTextSelected: props.isNameSelected});
  // The initial name counts too, so an unchanged name of sufficient length can be saved at once.
  const isLongEnough = name.length >= leastCharacters;
  // Has no length check of its own: the disabled button and the missing `onSubmitEditing` keep
  // short names out.
  const submit = sheet.answer(() => onSubmit(name));
  const onChangeText = (text: string) => {
    cancelFocus(); // a later focus would select the typed text
    setTyped(text);
  };

  return (
    <ActionsUltraActionSheet {...sheet.wrapperProps} accessibilityLabel={title}>
      <View style={ConfirmationSheetStyles.panel}>
        <Header style={ConfirmationSheetStyles.header}>{title}</Header>
        <PaperTextInput
          ref={field}
          mode="flat"
          label={props.label}
          accessibilityLabel={props.label}
          placeholder={props.placeholder}
          value={name}
          // Android would select the name again while the member types, and the next letter would replace it.
          selectTextOnFocus={props.isNameSelected && typed === undefined}
          onChangeText={onChangeText}
          maxLength={60}
          returnKeyType="done"
          onSubmitEditing={isLongEnough ? submit : undefined}
          testID={props.testID}
        />
        {props.children}
        <QNActionButton
          size="large"
          text="SAVE"
          disabled={!isLongEnough}
          onPress={submit}
          testID={props.saveTestID}
          customContainerStyle={styles.save}
        />
      </View>
    </ActionsUltraActionSheet>
  );
}

const styles = StyleSheet.create({save: {marginVertical: 24}});
