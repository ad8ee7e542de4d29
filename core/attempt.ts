import {Log} from './Log';
import {withinTime} from './withinTime';

/** Runs a step whose failure, or silence beyond a limit, is logged and does not stop what follows. */
export async function attempt(name: string, step: () => unknown, limitInMs?: number) {
  try {
    await (limitInMs ? withinTime(step(), limitInMs) : step());
    return true;
  } catch (error) {
    Log.error(`${name} failed`, error);
    return false;
  }
}
