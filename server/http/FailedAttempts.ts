import {HttpError} from './HttpError';

const MAX_FAILURES = 5;
const PAUSE_IN_MS = 10 * 60_000;

type Count = {wrong: number; since: number};

/** Counts wrong passwords and codes, so that nobody can guess one by trying them all. */
export class FailedAttempts {
  private readonly counts = new Map<string, Count>();

  /** Throws if there were too many wrong attempts for this secret. After a pause new attempts are allowed. */
  check(secret: string, type = 'QNTooManyAttemptsError', status: 403 | 429 = 429) {
    const count = this.counts.get(secret);
    if (!count) return;
    const pauseLeft = count.since + PAUSE_IN_MS - Date.now();
    if (pauseLeft <= 0) this.forget(secret);
    else if (count.wrong >= MAX_FAILURES) {
      const minutes = Math.ceil(pauseLeft / 60_000);
      throw new HttpError(
        status,
        type,
        `Too many attempts. Please try again in ${minutes} ${minutes === 1 ? 'minute' : 'minutes'}.`,
      );
    }
  }

  addWrong(secret: string) {
    const wrong = (this.counts.get(secret)?.wrong ?? 0) + 1;
    this.counts.set(secret, {wrong, since: Date.now()});
  }

  forget(secret: string) {
    this.counts.delete(secret);
  }

  forgetAll() {
    this.counts.clear();
  }
}
