import {OUTDATED, type RequestFailure} from '@/core/RequestFailure';
import {rememberMember} from '@/core/rememberMember';

const lastChange = new Map<string, Promise<unknown>>();

/**
 * Sends the changes of a file one after the other: each answer is the whole file, and the last one to come must be the
 * newest. A change is put together when its turn has come, from what the one before has left.
 */
export function inTurn<Answer>(fileId: string, change: () => Promise<Answer>): Promise<Answer> {
  const isMemberHere = rememberMember();
  const send = async () => {
    if (isMemberHere()) return change();
    const failure: RequestFailure = {details: OUTDATED};
    throw failure;
  };
  const earlier = lastChange.get(fileId) ?? Promise.resolve();
  const sending = earlier.then(send, send);
  lastChange.set(fileId, sending);
  const forget = () => {
    if (lastChange.get(fileId) === sending) lastChange.delete(fileId);
  };
  sending.then(forget, forget);
  return sending;
}
