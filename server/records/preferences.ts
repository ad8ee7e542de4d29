import {type Entry, kind} from '../storage/kind';
import type {Records} from '../storage/Records';

const groups = [
  'activity_messages',
  'community_connections',
  'files',
  'new_inquiries',
  'opportunities',
  'payments',
  'referrals',
  'finance',
] as const;

const defaults = {
  notification_settings: {
    subscribed_vendor_types: [] as string[],
    filtered_vendor_types: [] as string[],
    notification_radius: 50,
    email_digest_enabled: true,
    show_offered_services_opportunities: true,
    new_opportunity_push_enabled: true,
  },
  push_notification_groups: Object.fromEntries(groups.map(group => [group, true])) as Record<string, boolean>,
  /** `opt_in` is the member's choice; the other flag says whether the feature is available. */
  inquiry_auto_suggestion: {opt_in: false, auto_suggestion: false},
  inquiry_hot_leads: {opt_in: false, hot_leads: false},
};

/** A member's settings for notifications and for help with inquiries. The record's id is the member's id. */
export type Preferences = Entry & typeof defaults;

const preferences = kind<Preferences>('preferences');

export const preferencesOf = (records: Records, userId: string): Preferences =>
  records.get(preferences, userId) ?? {_id: userId, ...defaults};

export const changePreferences = (records: Records, userId: string, changes: Partial<Preferences>) =>
  records.put(preferences, {...preferencesOf(records, userId), ...changes});
