import {newId} from '../storage/ids';
import {type Entry, kind} from '../storage/kind';
import type {Records} from '../storage/Records';

/** What a member is told about; `mobile_data` holds what its text and its press need. */
export type Notification = Entry & {
  user_id: string;
  company_id: string;
  type: string;
  created_at: string;
  seen: boolean;
  seen_at: string | null;
  mobile_data: Record<string, unknown>;
};

export const notifications = kind<Notification>('notification', 'user_id', 'created_at');

type Given = Pick<Notification, 'user_id' | 'company_id' | 'type' | 'mobile_data'> & Partial<Notification>;

export const notify = (records: Records, given: Given) =>
  records.put(notifications, {
    _id: newId(),
    created_at: new Date().toISOString(),
    seen: false,
    seen_at: null,
    ...given,
  });

/** Whose they are: each business of a member has its own. */
export type Reader = Pick<Notification, 'user_id' | 'company_id'>;

export const unreadOf = (records: Records, {user_id, company_id}: Reader) =>
  records.count(notifications, {user_id, company_id, seen: false});
