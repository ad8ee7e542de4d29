import {isUnanswered} from '@/core/isUnanswered';
import {refusalDetails} from '@/core/RequestFailure';
import {wait} from '@/core/wait';
import {rootStore} from '@/stores/rootStore';
import {getWorkspaceFeed} from '../fetching';
import type {SendRecord} from './Message';

const MOST_CLOCK_DIFFERENCE_IN_MS = 10 * 60 * 1000;
const LOOK_EVERY_MS = 500;
const MOST_LOOKS_FOR_A_JOB = 10;

/** Remembers what the feed holds before a message is sent, and finds the message among what came since. */
export function lookOutFor({workspace, subject, html, file, flow}: SendRecord) {
  const known = new Set(workspace.feed?.items?.map(({id}) => id));
  const earliest = Date.now() - MOST_CLOCK_DIFFERENCE_IN_MS;

  /** Rejects when the feed does not load. */
  async function hasArrived() {
    const {feed} = await getWorkspaceFeed(workspace.id);
    return Boolean(
      feed?.items?.some(
        item =>
          !known.has(item.id) &&
          item.senderId === rootStore.userStore.id &&
          item.subject === subject &&
          item.htmlBody === html &&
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
