/*
 * Edits the vertical padding of a block in a text field. The text is held locally while being
 * typed, and each change is also sent to the web page.
 */
import {useState} from 'react';
import type {ReportedBlock} from '@/bridge/PageReports';
import {sendChange} from '@/bridge/sendChange';
import {INPUT_TYPES} from '@/constants/DomainConstants/INPUT_TYPES';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {FlowTextFieldActionSheet} from '../FlowTextFieldActionSheet';

/**
 * Used when no padding is stored and when the field is emptied.
 */
const USUAL_PADDING = 40;

interface CustomPaddingActionSheetProps {
  block: ReportedBlock;
  onClose(): void;
}

/** The web page shows each typed number at once. */
export function CustomPaddingActionSheet({block, onClose}: CustomPaddingActionSheetProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  // Kept as text, so the field can be empty and later reports do not overwrite the typing.
  const [padding, setPadding] = useState(String(block.styles?.custom_padding_y || USUAL_PADDING));
  const onChangePadding = (text: string) => {
    setPadding(text);
    // Emptying the field sends 40 but leaves the field empty. Typing 15 sends '1' and then '15'.
    sendChange(block, {'styles.custom_padding_y': text || USUAL_PADDING});
  };
  return (
    <FlowTextFieldActionSheet
      actionSheetRef={actionSheetRef}
      title="Custom padding"
      label="Custom padding"
      value={padding}
      onChangeText={onChangePadding}
      keyboardType="number-pad"
      inputType={INPUT_TYPES._NUMBER}
      onDone={close}
      onBack={close}
      onClose={onClose}
    />
  );
}
