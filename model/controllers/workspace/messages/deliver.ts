import {once} from 'es-toolkit/function/once';
import {tryAndLog} from '@/core/tryAndLog';
import {notices} from '@/navigation/notices';
import {lookOutFor} from './lookOutFor';
import type {Notice, SendRecord} from './Message';

type Step = [name: string, run: () => unknown];

type Delivery<Answer> = {
  record: SendRecord;
  ongoing: string;
  send(record: SendRecord): Promise<Answer | false>;
  /** Nothing of this makes a sent message count as unsent. Without an answer the feed told that it was sent. */
  followUps(response?: Answer): Step[];
  onFailure(failure: unknown, retry: () => unknown): Notice | undefined;
};

/** Sends a message once, whatever fails around it. */
export async function deliver<Answer>({record, ongoing, send, followUps, onFailure}: Delivery<Answer>) {
  const {hasArrived, hasArrivedAnyway} = lookOutFor(record);

  async function run(isRepeated: boolean) {
    notices.ongoing(ongoing);
    record.onSending?.(true);
    let response: Answer | undefined;
    try {
      // A look that fails counts as a failure, too: nothing is sent again on a guess.
      if (!isRepeated || !(await hasArrived())) {
        const received = await send(record);
        if (received === false) return;
        response = received;
      }
    } catch (failure) {
      if (!(await hasArrivedAnyway(failure))) {
        const notice = onFailure(
          failure,
          once(() => run(true)),
        );
        record.onSending?.(false, notice);
        return;
      }
    }
    for (const [name, step] of followUps(response)) await tryAndLog(name, step);
  }

  return run(!!record.firstSentAfter);
}
