import {newId} from '../storage/ids';
import {type Entry, kind} from '../storage/kind';
import type {Records} from '../storage/Records';

/** `mobile_data` contains what the app needs for the text and for opening the notification. */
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

type Listener = (notifications: Notification[]) => void;

const listeners = new WeakMap<Records, Set<Listener>>();
const unannounced = new WeakMap<Records, Notification[]>();

/** The listener gets all notifications of one request together. Call the result to stop listening. */
export function onNotify(records: Records, listener: Listener) {
  const all = listeners.get(records) ?? new Set();
  listeners.set(records, all.add(listener));
  return () => void all.delete(listener);
}

function announce(records: Records) {
  const added = unannounced.get(records) ?? [];
  unannounced.delete(records);
  try {
    // A transaction that failed has removed its notifications.
    const kept = records.several(
      notifications,
      added.map(({_id}) => _id),
    );
    for (const listener of listeners.get(records) ?? []) listener(kept);
  } catch (error) {
    console.error('Announcing notifications failed', error);
  }
}

export function notify(records: Records, given: Given) {
  const notification = records.put(notifications, {
    _id: newId(),
    created_at: new Date().toISOString(),
    seen: false,
    seen_at: null,
    ...given,
  });
  if (!listeners.get(records)?.size) return;
  const added = unannounced.get(records);
  if (added) {
    added.push(notification);
    return;
  }
  unannounced.set(records, [notification]);
  // Transactions are synchronous, so this one is over when the microtask runs.
  queueMicrotask(() => announce(records));
}

/** Members have separate notifications for each of their businesses. */
export type Reader = Pick<Notification, 'user_id' | 'company_id'>;

export const unreadOf = (records: Records, {user_id, company_id}: Reader) =>
  records.count(notifications, {user_id, company_id, seen: false});
