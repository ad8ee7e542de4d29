import {createSessionCheck} from './createSessionCheck';
import {OUTDATED, type RequestError} from './RequestError';

const lastStep = new Map<string, Promise<unknown>>();

/** Runs the steps of a `place` one after another. After a logout or a switch of the company, the rest reject. */
export function enqueue<Result>(place: string, step: () => Promise<Result>): Promise<Result> {
  const isMemberHere = createSessionCheck();
  const run = async () => {
    if (isMemberHere()) return step();
    const failure: RequestError = {details: OUTDATED};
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
