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
  /** Whether replies are drafted for the member, and whether promising inquiries are marked: chosen, and on offer. */
  inquiry_auto_suggestion: {opt_in: false, auto_suggestion: false},
  inquiry_hot_leads: {opt_in: false, hot_leads: false},
};

/** What a member wants to be told and helped with; the record has the member's id. */
export type Preferences = Entry & typeof defaults;

const preferences = kind<Preferences>('preferences');

export const preferencesOf = (records: Records, userId: string): Preferences =>
  records.get(preferences, userId) ?? {_id: userId, ...defaults};

export const changePreferences = (records: Records, userId: string, changes: Partial<Preferences>) =>
  records.put(preferences, {...preferencesOf(records, userId), ...changes});
