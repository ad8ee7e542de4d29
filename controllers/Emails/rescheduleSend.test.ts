/*
 * Runs `rescheduleSend` against the test server while cancelling the old email succeeds, fails or
 * gets no answer. Each case prepares the failure, taps DONE once or twice with the same draft, and
 * counts the resends, the calls of `onGone` and the alerts. At the end the draft is closed and
 * another one opened, to see whether the text was kept on the device. It must be kept unless the
 * server still has the scheduled email.
 */
import {beforeEach, expect, test, vi} from 'vitest';
import {getWorkspace, getWorkspaceFeed} from '@/model/controllers/workspace/fetching';
import {WorkspaceService} from '@/model/services/WorkspaceService';
import {serverWithMember} from '@/model/testing';
import {shownAlerts} from '@/platform/dialogs/index.node';
import {storage} from '@/platform/storage';
import {projectId} from '@/server/seed/projects';
import {AttachmentsObject} from './AttachmentsObject';
import {ComposerDraft} from './ComposerDraft';
import {rescheduleSend} from './rescheduleSend';

const server = serverWithMember();
const workspaceId = projectId('Hollis & June');
const PROJECT = {workspaceId, decisionType: 1, source: 'feed'};
const CHANGED = {html: '<p>See you on Friday!</p>', subject: 'The last two days'};

let feedItemId: string;

/**
 * Asks the server each time. An email that was sent has no `scheduledFor`, so it is not found,
 * just like a deleted one.
 */
const findWaiting = async () =>
  (await getWorkspaceFeed(workspaceId)).feed?.items?.find(
    item => item.subject === 'Two days to go' && item.scheduledFor,
  );

// The spies of one case would break the next one. The array of alerts is emptied in place, because
// it is imported and can't be assigned anew.
beforeEach(async () => {
  vi.restoreAllMocks();
  storage.clear();
  shownAlerts.length = 0;
  await getWorkspace(workspaceId);
  feedItemId = (await findWaiting())?.id ?? '';
});

/**
 * Fails the next removal with a 503, unless `next` overrides that.
 */
const whenRemoved = (next: object) =>
  server.failNext(`workspaces/${workspaceId}/feed/*`, 503, {method: 'DELETE', ...next});
/**
 * Takes back the 503 and drops the connection afterwards: the server removes the email, but the
 * app doesn't learn of it.
 */
const loseResponse = () => whenRemoved({status: undefined, drop: 'afterwards'});

/** The connection is lost after the first request for the feed. */
function loseFeedAfterRemoval() {
  // The original method is taken before the spy replaces it, for the first call must still load
  // the real feed. Once both rejections are used up, calls reach the real service again, so a
  // second tap can succeed.
  const silence = {error: 1001};
  const {getWorkspaceFeed: load} = WorkspaceService;
  vi.spyOn(WorkspaceService, 'getWorkspaceFeed')
    .mockImplementationOnce(load)
    .mockRejectedValueOnce(silence)
    .mockRejectedValueOnce(silence);
}

const OOPS = 'Oops...';
const GONE = 'This email is no longer scheduled';

test.each<{what: string; prepare?(): unknown; taps?: number; isSent: boolean; isKept: boolean; alert?: string}>([
  {what: 'everything goes well', isSent: true, isKept: true},
  {what: 'only the response to the cancellation got lost', prepare: loseResponse, isSent: true, isKept: true},
  {what: 'the cancellation fails', prepare: () => whenRemoved({}), isSent: false, isKept: false, alert: OOPS},
  {
    what: 'the cancellation fails once, and the member taps DONE again',
    // The failure is used up by the first tap. That tap finds the email still waiting and gives up
    // with the only alert; the second one cancels and resends.
    prepare: () => whenRemoved({}),
    taps: 2,
    isSent: true,
    isKept: true,
    alert: OOPS,
  },
  {
    what: 'it is unknown whether the old one was cancelled',
    // The removal fails and the feed can't tell the outcome, so the text stays in the draft as
    // possibly the only copy.
    async prepare() {
      await whenRemoved({});
      loseFeedAfterRemoval();
    },
    isSent: false,
    isKept: true,
    alert: OOPS,
  },
  {
    what: 'the next tap on DONE finds out that the old one was cancelled',
    // The first tap ends in doubt, but leaves the draft marked as taken back. The second finds the
    // email removed, concludes that the first had worked, and resends.
    async prepare() {
      await loseResponse();
      loseFeedAfterRemoval();
    },
    taps: 2,
    isSent: true,
    isKept: true,
    alert: OOPS,
  },
  {
    what: 'the feed cannot be loaded',
    // Fails before anything is cancelled, so the draft is never taken back and the server's copy
    // stays the valid one.
    prepare: () => server.failNext(`workspaces/${workspaceId}/feed`),
    isSent: false,
    isKept: false,
    alert: OOPS,
  },
  {
    what: 'the old one was sent meanwhile',
    // The item is still in the feed but no longer scheduled, which counts as sent.
    prepare: () => server.set('feed_item', feedItemId, {scheduled_for: null}),
    isSent: false,
    isKept: true,
    alert: GONE,
  },
  {
    what: 'a colleague has deleted the old one',
    // The email is missing as after a lost response, but this draft has never tried to cancel it.
    // So it isn't resent without asking.
    prepare: async () => (await server.signIn('member')).delete(`workspaces/${workspaceId}/feed/${feedItemId}`),
    isSent: false,
    isKept: true,
    alert: GONE,
  },
])('a changed email replaces the scheduled one: $what', async ({prepare, taps = 1, isSent, isKept, alert}) => {
  await prepare?.();
  // Shared by all taps, because it remembers an earlier attempt to cancel.
  const draft = new ComposerDraft({...PROJECT, feedItemId}, new AttachmentsObject(), () => true);
  const [resend, onGone] = [vi.fn(), vi.fn()];
  for (let tap = 0; tap < taps; tap++) {
    await rescheduleSend({workspaceId, feedItemId, email: CHANGED, draft, resend, onGone});
  }
  expect(resend).toHaveBeenCalledTimes(Number(isSent));
  expect(onGone).toHaveBeenCalledTimes(Number(alert === GONE));
  expect(shownAlerts.map(({title}) => title)).toEqual(alert ? [alert] : []);
  if (isSent) expect(await findWaiting()).toBeUndefined();

  draft.close(CHANGED); // the next composer restores the text, unless the server still has it
  const {begun} = new ComposerDraft(PROJECT, new AttachmentsObject(), () => false);
  expect(begun?.html).toBe(isKept ? CHANGED.html : undefined);
});
