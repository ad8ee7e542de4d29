import {Log} from './Log';
import {withTimeout} from './withTimeout';

/** Runs a step whose failure, or silence beyond a limit, is logged and does not stop what follows. */
export async function tryAndLog(name: string, step: () => unknown, limitInMs?: number) {
  try {
    await (limitInMs ? withTimeout(step(), limitInMs) : step());
    return true;
  } catch (error) {
    Log.error(`${name} failed`, error);
    return false;
  }
}
