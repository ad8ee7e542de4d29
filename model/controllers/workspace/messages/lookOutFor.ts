import {isUnanswered} from '@/core/isUnanswered';
import {refusalDetails} from '@/core/RequestFailure';
import {wait} from '@/core/wait';
import type {NonRealmFeedItem} from '@/model/entities/NonRealmFeedItem';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {rootStore} from '@/stores/rootStore';
import {getWorkspaceFeed} from '../fetching';
import type {FeedBefore, SendRecord} from './Message';

const MOST_CLOCK_DIFFERENCE_IN_MS = 10 * 60 * 1000;
const LOOK_EVERY_MS = 500;
const MOST_LOOKS_FOR_A_JOB = 10;

/** By which a message is told from those before it. */
export function feedNow({feed}: NonRealmWorkspace): FeedBefore {
  const earliest = Date.now() - MOST_CLOCK_DIFFERENCE_IN_MS;
  const recent = feed?.items?.filter(({sentOn}) => sentOn.getTime() > earliest) ?? [];
  return {earliest, known: recent.map(({id}) => id)};
}

/** Letters that bring other files often have the same words, or none. */
function bringsTheSame(
  {flowId, workspaceFileId, images = [], files = []}: NonRealmFeedItem,
  {flow, file, uploadImages = [], uploadFiles = []}: SendRecord,
) {
  const sentImages = uploadImages.map(({cloudinary_public_id}) => cloudinary_public_id ?? null);
  return (
    (flowId ?? workspaceFileId) === (flow ?? file)?.id &&
    files.length === uploadFiles.length &&
    images.length === sentImages.length &&
    images.every(({cloudinaryPublicId}) => sentImages.includes(cloudinaryPublicId))
  );
}

/** Finds a message among what the feed has got since it was first sent. */
export function lookOutFor(record: SendRecord) {
  const {workspace, subject, html, file, flow, firstSentAfter} = record;
  const {earliest, known} = firstSentAfter ?? feedNow(workspace);

  /** Rejects when the feed does not load. */
  async function hasArrived() {
    const {feed} = await getWorkspaceFeed(workspace.id);
    return Boolean(
      feed?.items?.some(
        item =>
          !known.includes(item.id) &&
          item.senderId === rootStore.userStore.id &&
          (item.subject ?? '') === subject &&
          (item.htmlBody ?? '') === html &&
          bringsTheSame(item, record) &&
          item.sentOn.getTime() > earliest,
      ),
    );
  }

  /** Whether the message got through although the call failed. Without a connection there is no telling. */
  async function hasArrivedAnyway(failure: unknown) {
    if (!isUnanswered(failure)) return false;
    // Files are sent by a job, which goes on although nobody heard that it has begun.
    const isJobRunning = Boolean(file || flow) && [undefined, 502, 504].includes(refusalDetails(failure).code);
    try {
      for (let looks = isJobRunning ? MOST_LOOKS_FOR_A_JOB : 1; looks > 0; looks--) {
        if (await hasArrived()) return true;
        if (looks > 1) await wait(LOOK_EVERY_MS);
      }
    } catch {}
    return false;
  }

  return {hasArrived, hasArrivedAnyway};
}
