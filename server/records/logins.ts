import {type Entry, kind} from '../storage/kind';
import type {Records} from '../storage/Records';
import {usersWithEmail} from './users';

/** A person's login data, which is never part of a response. The record's id is the user's id. */
export type Login = Entry & {
  password_hash: string;
  is_expired: boolean;
  is_temporary: boolean;
  needs_code: boolean;
  /** Hashes of the devices from which the person has signed in. */
  known_devices?: string[];
};

export const logins = kind<Login>('login');

/** The user who logs in with this email address. Other users with the same address are only contacts of businesses. */
export const accountWithEmail = (records: Records, email: string) =>
  usersWithEmail(records, email).find(({_id}) => records.get(logins, _id));
