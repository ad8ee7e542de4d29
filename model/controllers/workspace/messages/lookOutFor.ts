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

export function feedNow({feed}: NonRealmWorkspace): FeedBefore {
  const earliest = Date.now() - MAX_CLOCK_DIFFERENCE_IN_MS;
  const recent = feed?.items?.filter(({sentOn}) => sentOn.getTime() > earliest) ?? [];
  return {earliest, known: recent.map(({id}) => id)};
}

/** Emails with different files often have the same text, or none. */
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

/** All messages in the feed that are copies of this email and have arrived since it was first sent. */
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

/** `scheduledFor` still has the time after a scheduled email was sent. */
const hasGoneOut = ({scheduledFor}: NonRealmFeedItem) => !scheduledFor || scheduledFor.getTime() <= Date.now();

const waitsFor = ({scheduledFor}: NonRealmFeedItem, time = 0) => Math.abs(Number(scheduledFor) - time) < MINUTE_IN_MS;

const isInTime =
  ({scheduledSendDate}: SentEmail) =>
  (copy: NonRealmFeedItem) =>
    hasGoneOut(copy) || waitsFor(copy, scheduledSendDate);

/** Whether the loaded part of the feed shows that an email has arrived. */
export const isInFeed = (email: SentEmail, before: FeedBefore, {feed}: NonRealmWorkspace) =>
  copiesOf(email, before, feed?.items).some(isInTime(email));

export function lookOutFor(record: SendRecord) {
  const {workspace, file, flow, firstSentAfter} = record;
  const before = firstSentAfter ?? feedNow(workspace);
  const workspaceId = workspace.id;
  const copies = async () => copiesOf(record, before, (await getWorkspaceFeed(workspaceId)).feed?.items);
  /**
   * If the email came back to the composer, the member may have changed its time. Then a copy for another time doesn't
   * count.
   */
  const isAmong = (found: NonRealmFeedItem[]) => found.some(copy => !firstSentAfter || isInTime(record)(copy));

  /**
   * Checks this before another attempt. Deletes a copy that is scheduled for the email's previous time, because
   * otherwise both would be sent. A copy for any other time is a separate email. Rejects if the deletion fails or the
   * feed can't be loaded.
   */
  async function hasArrived() {
    const found = await copies();
    if (found.some(hasGoneOut)) record.scheduledAt = undefined; // a copy was sent, so it's no longer scheduled
    if (isAmong(found)) return true;
    const {times} = before;
    const former = found.filter(copy => !times || times.some(time => waitsFor(copy, time)));
    for (const {id: feedItemId} of former) {
      const isTakenBack = await deleteWorkspaceFeedItem({workspaceId, feedItemId});
      if (!isTakenBack) throw new Error('The email is still scheduled for its old time');
    }
    return false;
  }

  /** Whether the message has arrived although the request has failed. Returns false if the feed can't be loaded. */
  async function hasArrivedAnyway(failure: unknown) {
    if (!mayHaveSucceeded(failure)) return false;
    // Files are sent by a task on the server. It may still be running although the response to its start was lost, so
    // this checks the feed several times.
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
