import {mayHaveSucceeded} from '@/core/mayHaveSucceeded';
import {errorDetails} from '@/core/RequestError';
import {wait} from '@/core/wait';
import type {NonRealmFeedItem} from '@/model/entities/NonRealmFeedItem';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {rootStore} from '@/stores/rootStore';
import {getWorkspaceFeed} from '../fetching';
import {deleteWorkspaceFeedItem} from './deleteWorkspaceFeedItem';
import type {FeedBefore, SendRecord, SentEmail} from './Message';

const MINUTE_IN_MS = 60_000;
const MAX_CLOCK_DIFFERENCE_IN_MS = 10 * MINUTE_IN_MS;
const LOOK_EVERY_MS = 500;
const MAX_JOB_CHECKS = 10;

/** By which a message is told from those before it. */
export function feedNow({feed}: NonRealmWorkspace): FeedBefore {
  const earliest = Date.now() - MAX_CLOCK_DIFFERENCE_IN_MS;
  const recent = feed?.items?.filter(({sentOn}) => sentOn.getTime() > earliest) ?? [];
  return {earliest, known: recent.map(({id}) => id)};
}

/** Letters that bring other files often have the same words, or none. */
function bringsTheSame(
  {flowId, workspaceFileId, images = [], files = []}: NonRealmFeedItem,
  {flow, file, uploadImages = [], uploadFiles = []}: SentEmail,
) {
  const sentImages = uploadImages.map(({cloudinary_public_id}) => cloudinary_public_id ?? null);
  return (
    (flowId ?? workspaceFileId) === (flow ?? file)?.id &&
    files.length === uploadFiles.length &&
    images.length === sentImages.length &&
    images.every(({cloudinaryPublicId}) => sentImages.includes(cloudinaryPublicId))
  );
}

/** What the feed has got of a letter since it was first sent. */
const copiesOf = (email: SentEmail, {earliest, known}: FeedBefore, items: NonRealmFeedItem[] = []) =>
  items.filter(
    item =>
      !known.includes(item.id) &&
      item.senderId === rootStore.userStore.id &&
      (item.subject ?? '') === email.subject &&
      (item.htmlBody ?? '') === email.html &&
      bringsTheSame(item, email) &&
      item.sentOn.getTime() > earliest,
  );

/** The feed goes on naming the time when it has passed. */
const hasGoneOut = ({scheduledFor}: NonRealmFeedItem) => !scheduledFor || scheduledFor.getTime() <= Date.now();

const waitsFor = ({scheduledFor}: NonRealmFeedItem, time = 0) => Math.abs(Number(scheduledFor) - time) < MINUTE_IN_MS;

const isInTime =
  ({scheduledSendDate}: SentEmail) =>
  (copy: NonRealmFeedItem) =>
    hasGoneOut(copy) || waitsFor(copy, scheduledSendDate);

/** Whether the feed, as far as it has been loaded, shows that a letter has arrived. */
export const isInFeed = (email: SentEmail, before: FeedBefore, {feed}: NonRealmWorkspace) =>
  copiesOf(email, before, feed?.items).some(isInTime(email));

/** Finds a message among what the feed has got since it was first sent. */
export function lookOutFor(record: SendRecord) {
  const {workspace, file, flow, firstSentAfter} = record;
  const before = firstSentAfter ?? feedNow(workspace);
  const workspaceId = workspace.id;
  const copies = async () => copiesOf(record, before, (await getWorkspaceFeed(workspaceId)).feed?.items);
  /** Since a letter came back, it may have got another time. */
  const isAmong = (found: NonRealmFeedItem[]) => found.some(copy => !firstSentAfter || isInTime(record)(copy));

  /**
   * Before another try. A copy that waits for the letter's former time is taken back, or both would go out; one for any
   * other time is a letter of its own. Rejects when that fails, and when the feed does not load.
   */
  async function hasArrived() {
    const found = await copies();
    if (found.some(hasGoneOut)) record.scheduledAt = undefined; // nothing is left to wait
    if (isAmong(found)) return true;
    const {times} = before;
    const former = found.filter(copy => !times || times.some(time => waitsFor(copy, time)));
    for (const {id: feedItemId} of former) {
      const isTakenBack = await deleteWorkspaceFeedItem({workspaceId, feedItemId});
      if (!isTakenBack) throw new Error('The letter still waits for its former time');
    }
    return false;
  }

  /** Whether the message got through although the call failed. Without a connection there is no telling. */
  async function hasArrivedAnyway(failure: unknown) {
    if (!mayHaveSucceeded(failure)) return false;
    // Files are sent by a job, which goes on although nobody heard that it has begun.
    const isJobRunning = Boolean(file || flow) && [undefined, 502, 504].includes(errorDetails(failure).code);
    try {
      for (let looks = isJobRunning ? MAX_JOB_CHECKS : 1; looks > 0; looks--) {
        if (isAmong(await copies())) return true;
        if (looks > 1) await wait(LOOK_EVERY_MS);
      }
    } catch {}
    return false;
  }

  return {hasArrived, hasArrivedAnyway};
}
