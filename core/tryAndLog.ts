import {Log} from './Log';
import {withTimeout} from './withTimeout';

/**
 * Runs a step and resolves with whether it has succeeded. An error, or a step that takes longer than the limit, is only
 * logged, so that the code after it still runs.
 */
export async function tryAndLog(name: string, step: () => unknown, limitInMs?: number) {
  try {
    await (limitInMs ? withTimeout(step(), limitInMs) : step());
    return true;
  } catch (error) {
    Log.error(`${name} failed`, error);
    return false;
  }
}
