import {type Entry, kind} from '../storage/kind';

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
