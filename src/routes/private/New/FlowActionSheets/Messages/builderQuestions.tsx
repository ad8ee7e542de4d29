/*
 * Holds the questions that the builder asks around publishing and editing. Each component adds its
 * fixed texts to `BuilderQuestion`, while the callbacks come from the caller and are passed on
 * unchanged. Nothing here acts on an answer.
 */
import type {ComponentProps} from 'react';
import {EntityUINames} from '@/constants/EntityUINames';
import {ConfirmDeclineActionSheet} from '@/src/app/Components/sheets/ConfirmDeclineActionSheet';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {useTrackLoad} from '../useTrackLoad';

type SheetProps = ComponentProps<typeof ConfirmDeclineActionSheet>;
/**
 * Limits callers to the three callbacks, so the texts can't be set from outside.
 */
type Answers = Pick<SheetProps, 'onClose' | 'onDecline' | 'onDone'>;

/** Doesn't close itself: every answer changes the builder's state, which removes the question. */
function BuilderQuestion(props: Omit<SheetProps, 'actionSheetRef'>) {
  // `close` is deliberately not taken from the hook. A caller whose callback leaves the state
  // unchanged would keep the question on screen.
  const {actionSheetRef} = useUltraActionSheet();
  return <ConfirmDeclineActionSheet {...props} actionSheetRef={actionSheetRef} />;
}

/**
 * Both buttons leave the builder according to their texts. Staying is neither of them, so `onDone`
 * and `onDecline` need to be told apart from `onClose`.
 */
export const ActionPublishConfirmationActionSheet = (answers: Answers) => (
  <BuilderQuestion
    {...answers}
    title="Publish changes?"
    text="We’ve saved your recent changes, but they haven’t been published yet. In order for the changes to take effect for clients and project participants you’ll need to publish the changes."
    confirmButtonText="PUBLISH CHANGES & EXIT"
    declineButtonText="EXIT WITHOUT PUBLISHING"
  />
);

/**
 * A function with a body, unlike its neighbours, because it calls a hook to track that the
 * question was shown.
 */
export function ActionInformParticipantsActionSheet(answers: Answers) {
  useTrackLoad('inform_participants', {page: 'builder'});
  return (
    <BuilderQuestion
      {...answers}
      title="Inform project participants of changes?"
      text="Your changes were published — we suggest you email your project participants and let them know about the changes you’ve made."
      confirmButtonText="Yes, I’ll draft an email"
      declineButtonText="Don’t email"
      isCapitalizedButtonText={false}
    />
  );
}

/**
 * `onDone` means that editing goes on and the signatures are reset, so the harmless answer is
 * `onDecline`.
 */
export const ActionEditSignedContractActionSheet = (answers: Answers) => (
  <BuilderQuestion
    {...answers}
    title="Edit signed contract?"
    text="This contract has already been signed. Editing it will reset all signatures and you'll be required to notify participants so they can approve and re-sign the revised contract."
    confirmButtonText="CONTINUE AND EDIT"
    declineButtonText="NEVER MIND DON’T EDIT"
  />
);

/**
 * Has no text for a decline button, so the question is more of a notice: `onDone` is its only
 * labelled answer.
 */
export const ActionEditCompletedFlowActionSheet = (answers: Answers) => (
  <BuilderQuestion
    {...answers}
    title={`Edit a completed ${EntityUINames.SMART_FILE_SINGLE}`}
    text={
      'Any changes you make are autosaved to this draft, but will not be visible to participants until published.\n\n' +
      `Since your ${EntityUINames.SMART_FILE_SINGLE} has been completed, any changes you publish will move it from ` +
      '“Completed” to “In progress”. This means your clients will be able to change their responses.'
    }
    confirmButtonText="GOT IT"
  />
);

/**
 * Also has one labelled answer. Merging doesn't publish anything, as the text tells the user.
 */
export const ClientChangesActionSheet = (answers: Answers) => (
  <BuilderQuestion
    {...answers}
    title="Client changes to review"
    text="Looks like your client has responded or taken action in this Flow. Click below to merge and review their changes so nothing is lost. Once reviewed, you’ll still need to publish your changes to make them visible to clients."
    confirmButtonText="MERGE AND REVIEW CHANGES"
  />
);
