import {Log} from './Log';
import {withTimeout} from './withTimeout';

/** Resolves with whether the step has succeeded. An error or a timeout is only logged. */
export async function tryAndLog(name: string, step: () => unknown, limitInMs?: number) {
  try {
    await (limitInMs ? withTimeout(step(), limitInMs) : step());
    return true;
  } catch (error) {
    Log.error(`${name} failed`, error);
    return false;
  }
}
