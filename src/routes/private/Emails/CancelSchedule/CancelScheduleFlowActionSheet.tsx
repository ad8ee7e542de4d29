/*
 * Offers two ways on when someone tries to edit a scheduled file: cancel the send or preview the
 * file. Both buttons lead to a callback from the data.
 */
import {ConfirmDeclineActionSheet} from '@/src/app/Components/sheets/ConfirmDeclineActionSheet';
import {useConfirmSheet} from '@/src/app/Components/sheets/useConfirmSheet';
import {trackRemoval} from './trackRemoval';

interface CancelScheduleFlowProps {
  componentId: string;
  data: {cancelScheduleSend(): unknown; onPreview(): unknown};
}

/** A smart file that is scheduled to be sent can't be edited. */
export function CancelScheduleFlowActionSheet({componentId, data}: CancelScheduleFlowProps) {
  // Tracks first, then cancels. The result is ignored here, so handling the outcome is up to the
  // caller.
  const onConfirm = () => {
    trackRemoval('yes');
    data.cancelScheduleSend();
  };
  return (
    <ConfirmDeclineActionSheet
      {...useConfirmSheet(componentId, {onConfirm, onDecline: data.onPreview})}
      title="File that’s scheduled to be sent cannot be edited"
      text="To edit the file, you need to cancel the scheduled send."
      confirmButtonText="YES, REMOVE SCHEDULED SEND"
      confirmButtonTheme="secondary destructive"
      declineButtonText="PREVIEW FILE"
    />
  );
}
