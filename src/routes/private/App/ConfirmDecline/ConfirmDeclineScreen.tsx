/*
 * Asks the member to confirm or decline, using a title, an optional text and buttons worded by the
 * caller. The whole `data` object goes to `useConfirmSheet`, which finds the answer handlers in
 * it, and the result is spread into the sheet together with the words.
 */
import {ConfirmDeclineActionSheet} from '@/src/app/Components/sheets/ConfirmDeclineActionSheet';
import {type ConfirmAnswers, useConfirmSheet} from '@/src/app/Components/sheets/useConfirmSheet';

interface ConfirmDeclineScreenProps {
  componentId: string;
  data: ConfirmAnswers & {
    title: string;
    text?: string;
    /** Without its text, a button isn't shown. */
    confirmButtonText?: string;
    declineButtonText?: string;
    confirmButtonColor?: string;
  };
}

export function ConfirmDeclineScreen({componentId, data}: ConfirmDeclineScreenProps) {
  const {title, text, confirmButtonText, declineButtonText, confirmButtonColor} = data;
  return (
    <ConfirmDeclineActionSheet
      {...useConfirmSheet(componentId, data, true)}
      title={title}
      text={text}
      confirmButtonText={confirmButtonText}
      declineButtonText={declineButtonText}
      confirmButtonColor={confirmButtonColor}
    />
  );
}
