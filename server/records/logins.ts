import {type Entry, kind} from '../storage/kind';
import type {Records} from '../storage/Records';
import {usersWithEmail} from './users';

/** How a person signs in. It has the person's id and never leaves the service. */
export type Login = Entry & {
  password_hash: string;
  is_expired: boolean;
  is_temporary: boolean;
  needs_code: boolean;
  /** Digests of the devices from which the person has signed in. */
  known_devices?: string[];
};

export const logins = kind<Login>('login');

/** Who logs in with this address. Others who have it are known to businesses alone. */
export const accountWithEmail = (records: Records, email: string) =>
  usersWithEmail(records, email).find(({_id}) => records.get(logins, _id));
