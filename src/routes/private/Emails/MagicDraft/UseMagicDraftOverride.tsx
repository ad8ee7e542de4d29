/*
 * Asks for confirmation with fixed texts and hands the caller's updateComposer to the confirm hook
 * as the action for a yes.
 */
import {EntityUINames} from '@/constants/EntityUINames';
import {ConfirmDeclineActionSheet} from '@/src/app/Components/sheets/ConfirmDeclineActionSheet';
import {useConfirmSheet} from '@/src/app/Components/sheets/useConfirmSheet';

interface UseMagicDraftOverrideProps {
  componentId: string;
  /**
   * Replaces the text in the composer. It's passed on as onConfirm only, so declining has no
   * handler here.
   */
  data: {updateComposer(): void};
}

/** Asks before a drafted reply replaces the text that the member has written. */
export const UseMagicDraftOverride = ({componentId, data}: UseMagicDraftOverrideProps) => (
  <ConfirmDeclineActionSheet
    {...useConfirmSheet(componentId, {onConfirm: data.updateComposer})}
    title="Replace existing draft?"
    text={`The latest ${EntityUINames.AI_COMPOSER_FEATURE_NAME} draft will replace the existing email draft.`}
    confirmButtonText="REPLACE DRAFT"
    declineButtonText="CANCEL"
  />
);
