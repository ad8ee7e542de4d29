import {ConfirmDeclineActionSheet} from '@/src/app/Components/sheets/ConfirmDeclineActionSheet';
import {type ConfirmAnswers, useConfirmSheet} from '@/src/app/Components/sheets/useConfirmSheet';

interface ConfirmDeclineScreenProps {
  componentId: string;
  data: ConfirmAnswers & {
    title: string;
    text?: string;
    /** A button without a text is not there. */
    confirmButtonText?: string;
    declineButtonText?: string;
    confirmButtonColor?: string;
  };
}

/** A question that any screen may ask. */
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
