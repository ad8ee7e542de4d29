import {FailedAttempts} from './http/FailedAttempts';
import {OutsideReports} from './OutsideReports';
import type {Records} from './storage/Records';

/** What the endpoints share besides the records; it ends with the process. */
export class ServerState {
  readonly failedAttempts = new FailedAttempts();
  readonly outside = new OutsideReports();

  /** Groups into which a test puts everybody, by the name of the experiment. */
  readonly experiments = new Map<string, Record<string, unknown>>();

  /** For whom a social provider has vouched, by the token that it gave out. */
  readonly identities = new Map<string, {email: string; name: string}>();

  constructor(readonly records: Records) {}
}
