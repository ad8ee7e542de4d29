/*
 * Asks whether to send an email that has no subject. `useConfirmSheet` turns the opener's answers
 * into the sheet's props, and the texts here come after them.
 */
import {ConfirmDeclineActionSheet} from '@/src/app/Components/sheets/ConfirmDeclineActionSheet';
import {type ConfirmAnswers, useConfirmSheet} from '@/src/app/Components/sheets/useConfirmSheet';

export const SendEmptySubjectActionSheet = ({componentId, data}: {componentId: string; data: ConfirmAnswers}) => (
  <ConfirmDeclineActionSheet
    {...useConfirmSheet(componentId, data)}
    title="Send email without a subject?"
    confirmButtonText="Yes, send anyway"
    declineButtonText="No, I'll add a subject"
    isCapitalizedButtonText={false}
  />
);
