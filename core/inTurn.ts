import {OUTDATED, type RequestFailure} from './RequestFailure';
import {rememberMember} from './rememberMember';

const lastStep = new Map<string, Promise<unknown>>();

/**
 * Runs the steps of one thing, or of one place, one after the other: each is put together when its turn has come, from
 * what the one before has left. Those that still wait when the member leaves or changes the business are not run.
 */
export function inTurn<Answer>(place: string, step: () => Promise<Answer>): Promise<Answer> {
  const isMemberHere = rememberMember();
  const run = async () => {
    if (isMemberHere()) return step();
    const failure: RequestFailure = {details: OUTDATED};
    throw failure;
  };
  const earlier = lastStep.get(place) ?? Promise.resolve();
  const running = earlier.then(run, run);
  lastStep.set(place, running);
  const forget = () => {
    if (lastStep.get(place) === running) lastStep.delete(place);
  };
  running.then(forget, forget);
  return running;
}
