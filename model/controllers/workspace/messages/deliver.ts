import {once} from 'es-toolkit/function/once';
import {attempt} from '@/core/attempt';
import {isOutdated} from '@/core/isOutdated';
import {type RequestFailure, refusalDetails} from '@/core/RequestFailure';
import {notices} from '@/navigation/notices';
import {rootStore} from '@/stores/rootStore';
import {getWorkspaceFeed} from '../fetching';
import type {SendRecord} from './Message';
import {outgoingMessages} from './outgoingMessages';

type Step = [name: string, run: () => unknown];

type Delivery<Answer> = {
  record: SendRecord;
  ongoing: string;
  send(record: SendRecord): Promise<Answer | false>;
  /** Nothing of this makes a sent message count as unsent. Without an answer the feed told that it was sent. */
  followUps(answer?: Answer): Step[];
  onFailure(failure: unknown, retry: () => unknown): unknown;
};

const MOST_CLOCK_DIFFERENCE_IN_MS = 10 * 60 * 1000;

/** The server may have taken the message, although its answer did not arrive. */
const isUncertain = (failure: unknown) =>
  Boolean((failure as RequestFailure)?.error) && !refusalDetails(failure).code && !isOutdated(failure);

/** Sends a message once, whatever fails around it. Until then the project's feed tells how it goes. */
export async function deliver<Answer>({record, ongoing, send, followUps, onFailure}: Delivery<Answer>) {
  const hasArrived = lookOutFor(record);
  const outgoing = outgoingMessages.add(record);

  async function run(isRepeated: boolean) {
    notices.ongoing(ongoing);
    outgoing.isSending();
    let answer: Answer | undefined;
    try {
      if (!isRepeated || !(await hasArrived())) {
        const received = await send(record);
        if (received === false) return outgoing.isDone();
        answer = received;
      }
    } catch (failure) {
      if (!isUncertain(failure) || !(await hasArrived())) {
        const retry = once(() => run(true)); // from the notice or from the feed
        outgoing.hasFailed(retry);
        await onFailure(failure, retry);
        return;
      }
    }
    for (const [name, step] of followUps(answer)) {
      await attempt(name, step);
      outgoing.isDone(); // the first step has brought the feed up to date
    }
  }

  return run(false);
}

/** Remembers what the feed held before the sending, and looks for the message among what came since. */
function lookOutFor({workspace, subject, html}: SendRecord) {
  const known = new Set(workspace.feed?.items?.map(({id}) => id));
  const earliest = Date.now() - MOST_CLOCK_DIFFERENCE_IN_MS;

  return async () => {
    let isThere = false;
    await attempt('Looking for the message in the feed', async () => {
      const {feed} = await getWorkspaceFeed(workspace.id);
      isThere = Boolean(
        feed?.items?.some(
          item =>
            !known.has(item.id) &&
            item.senderId === rootStore.userStore.id &&
            item.subject === subject &&
            item.htmlBody === html &&
            item.sentOn.getTime() > earliest,
        ),
      );
    });
    return isThere;
  };
}
