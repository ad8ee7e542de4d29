import {deleteWorkspaceFeedItem, WorkspaceController} from '@/model/controllers/WorkspaceController';
import {withLoadingOverlay} from '@/navigation/withLoadingOverlay';
import {showAlert} from '@/platform/dialogs';
import type {ComposerDraft, WrittenEmail} from './ComposerDraft';

type Place = {workspaceId: string; feedItemId: string};

interface Reschedule extends Place {
  email: WrittenEmail;
  draft: Pick<ComposerDraft, 'isTakenBack' | 'takeBack' | 'leaveToServer'>;
  resend(): unknown;
  /** Called if the scheduled email was sent meanwhile, or if a colleague has changed or deleted it. */
  onGone(): unknown;
}

/** Loads the feed to find out whether the email is still scheduled. Rejects if the feed can't be loaded. */
async function stateOf({workspaceId, feedItemId}: Place) {
  const {feed} = await WorkspaceController.getWorkspaceFeed(workspaceId);
  const item = feed?.items?.find(({id}) => id === feedItemId);
  if (!item) return 'removed';
  return item.scheduledFor ? 'waiting' : 'sent';
}

/** Cancels the scheduled email. Resolves to true if this has worked. Rejects if the server may still send the email. */
async function takeBack({workspaceId, feedItemId, email, draft}: Reschedule) {
  const place = {workspaceId, feedItemId};
  const before = await stateOf(place);
  // If the email is gone after an earlier attempt to cancel it, that attempt has worked: only its response got lost.
  if (before !== 'waiting') return before === 'removed' && draft.isTakenBack;
  draft.takeBack(email);
  if (await deleteWorkspaceFeedItem(place)) return true;
  const state = await stateOf(place); // if this rejects, the draft stays, as it may be the only copy
  if (state !== 'waiting') return state === 'removed';
  draft.leaveToServer();
  throw new Error('The old email is still scheduled');
}

/** Replaces a scheduled email by its changed version. Cancels the old one first, so that clients never get both. */
export async function rescheduleSend(change: Reschedule) {
  let isTakenBack = false;
  const hasResponse = await withLoadingOverlay('Canceling a scheduled email', async () => {
    isTakenBack = await takeBack(change);
  });
  if (isTakenBack) return change.resend();
  if (!hasResponse) return;
  change.draft.takeBack(change.email);
  change.onGone();
  showAlert(
    'This email is no longer scheduled',
    'It was sent, changed or deleted in the meantime. You can still send this version.',
  );
}
