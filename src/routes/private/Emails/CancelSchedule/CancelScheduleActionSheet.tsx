/*
 * Asks for confirmation before a scheduled email is removed, then starts the cancellation and
 * reports back through optional callbacks. The text depends on whether a flow is attached.
 */
import type {ScheduledSend} from '@/controllers/Projects/openCancelScheduledSend';
import {ConfirmDeclineActionSheet} from '@/src/app/Components/sheets/ConfirmDeclineActionSheet';
import {useConfirmSheet} from '@/src/app/Components/sheets/useConfirmSheet';
import {trackRemoval} from './trackRemoval';

const EMAIL = 'This scheduled email will be deleted and will not be sent to the project participants.';
const EMAIL_WITH_FILE = 'This scheduled email will be deleted. The File will remain as a draft in the files tab.';

export function CancelScheduleActionSheet({componentId, data}: {componentId: string; data: ScheduledSend}) {
  const onConfirm = () => {
    trackRemoval('no');
    data.onRemove?.();
    // Only a result of exactly false is reported as not removed; undefined counts as removed.
    // Without cancelScheduleSend the whole chain is skipped, so onRemoved isn't called.
    void data.cancelScheduleSend?.().then(isRemoved => data.onRemoved?.(isRemoved !== false));
  };
  return (
    <ConfirmDeclineActionSheet
      {...useConfirmSheet(componentId, {onConfirm})}
      title="Remove scheduled send?"
      text={data.flowId ? EMAIL_WITH_FILE : EMAIL}
      confirmButtonText="YES, REMOVE SCHEDULED SEND"
      confirmButtonTheme="secondary destructive"
      declineButtonText="NEVER MIND"
    />
  );
}
