import {FailedAttempts} from './http/FailedAttempts';
import {OutsideReports} from './OutsideReports';
import type {Records} from './storage/Records';

/** What the endpoints share in addition to the database. It is lost when the process ends. */
export class ServerState {
  readonly failedAttempts = new FailedAttempts();
  readonly outside = new OutsideReports();

  /** The experiment groups that a test has set for all members, by the name of the experiment. */
  readonly experiments = new Map<string, Record<string, unknown>>();

  /** The people who signed in with a social provider, by the token that the provider issued. */
  readonly identities = new Map<string, {email: string; name: string}>();

  constructor(readonly records: Records) {}
}
