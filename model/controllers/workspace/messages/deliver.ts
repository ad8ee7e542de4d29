import {once} from 'es-toolkit/function/once';
import {tryAndLog} from '@/core/tryAndLog';
import {notices} from '@/navigation/notices';
import {lookOutFor} from './lookOutFor';
import type {Notice, SendRecord} from './Message';

type Step = [name: string, run: () => unknown];

type Delivery<Result> = {
  record: SendRecord;
  ongoing: string;
  send(record: SendRecord): Promise<Result | false>;
  /** The message counts as sent even if one fails. Without a `response`, only the feed shows that it was sent. */
  followUps(response?: Result): Step[];
  onFailure(failure: unknown, retry: () => unknown): Notice | undefined;
};

/** Sends a message, but never twice: RETRY first checks in the feed whether the message has already arrived. */
export async function deliver<Result>({record, ongoing, send, followUps, onFailure}: Delivery<Result>) {
  const {hasArrived, hasArrivedAnyway} = lookOutFor(record);

  async function run(isRepeated: boolean) {
    notices.ongoing(ongoing);
    record.onSending?.(true);
    let response: Result | undefined;
    try {
      // If the feed can't be loaded, this attempt fails, too. The message must not be sent again if it may have
      // arrived.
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
