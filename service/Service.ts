import {Guesses} from './http/Guesses';
import type {Records} from './storage/Records';

const MOST_KEPT = 1000;

/** What the endpoints share besides the records; it ends with the process. */
export class Service {
  readonly guesses = new Guesses();
  /** What the outside services were sent, by the name of the service. */
  readonly outside = new Map<string, unknown[]>();

  /** Groups into which a test puts everybody, by the name of the experiment. */
  readonly experiments = new Map<string, Record<string, unknown>>();

  /** For whom a social provider has vouched, by the token that it gave out. */
  readonly identities = new Map<string, {email: string; name: string}>();

  constructor(readonly records: Records) {}

  keepOutside(service: string, sent: unknown) {
    const kept = this.outside.get(service) ?? [];
    kept.push(sent);
    this.outside.set(service, kept.slice(-MOST_KEPT));
  }
}
