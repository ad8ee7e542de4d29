import {deleteWorkspaceFeedItem, WorkspaceController} from '@/model/controllers/WorkspaceController';
import {withLoadingOverlay} from '@/navigation/withLoadingOverlay';
import {showAlert} from '@/platform/dialogs';
import type {ComposerDraft, WrittenEmail} from './ComposerDraft';

type Place = {workspaceId: string; feedItemId: string};

interface Reschedule extends Place {
  email: WrittenEmail;
  draft: Pick<ComposerDraft, 'isTakenBack' | 'takeBack' | 'leaveToServer'>;
  /** Sends the changed letter. */
  resend(): unknown;
  /** The former one has gone out, or somebody else has changed or deleted it. */
  onGone(): unknown;
}

/** What has become of a letter that waited. Rejects when the feed does not load. */
async function stateOf({workspaceId, feedItemId}: Place) {
  const {feed} = await WorkspaceController.getWorkspaceFeed(workspaceId);
  const item = feed?.items?.find(({id}) => id === feedItemId);
  if (!item) return 'removed';
  return item.scheduledFor ? 'waiting' : 'sent';
}

/** Whether the server has given the letter back. Rejects while it may still send it. */
async function takeBack({workspaceId, feedItemId, email, draft}: Reschedule) {
  const place = {workspaceId, feedItemId};
  const before = await stateOf(place);
  if (before !== 'waiting') return before === 'removed' && draft.isTakenBack; // by a try that was never answered
  draft.takeBack(email);
  if (await deleteWorkspaceFeedItem(place)) return true;
  const state = await stateOf(place); // without an answer the draft stays: nobody knows who has the letter
  if (state !== 'waiting') return state === 'removed';
  draft.leaveToServer();
  throw new Error('The former letter still waits');
}

/** Puts a changed letter in the place of the one that waits. Only one of them goes out, whatever fails. */
export async function rescheduleSend(change: Reschedule) {
  let isTakenBack = false;
  const isAnswered = await withLoadingOverlay('Taking a scheduled letter back', async () => {
    isTakenBack = await takeBack(change);
  });
  if (isTakenBack) return change.resend();
  if (!isAnswered) return;
  change.draft.takeBack(change.email);
  change.onGone();
  showAlert(
    'This email is no longer scheduled',
    'It was sent, changed or deleted in the meantime. You can still send this version.',
  );
}
