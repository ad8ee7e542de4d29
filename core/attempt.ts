import {Log} from './Log';
import {wait} from './wait';

async function outOfTime(limitInMs: number) {
  await wait(limitInMs);
  throw new Error(`no end after ${limitInMs} ms`);
}

/** Runs a step whose failure, or silence beyond a limit, is logged and does not stop what follows. */
export async function attempt(name: string, step: () => unknown, limitInMs?: number) {
  try {
    await (limitInMs ? Promise.race([step(), outOfTime(limitInMs)]) : step());
    return true;
  } catch (error) {
    Log.error(`${name} failed`, error);
    return false;
  }
}
