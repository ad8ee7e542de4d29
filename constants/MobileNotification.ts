import type {ValueOf} from './ValueOf';

/** The kinds of push messages that a member can switch off. */
export const MobileNotification = {
  _ACTIVITY_MESSAGES: 'activity_messages',
  _COMMUNITY_CONNECTIONS: 'community_connections',
  _FILES: 'files',
  _NEW_INQUIRIES: 'new_inquiries',
  _OPPORTUNITIES: 'opportunities',
  _PAYMENTS: 'payments',
  _REFERRALS: 'referrals',
  _FINANCE: 'finance',
} as const;

export type MobileNotification = ValueOf<typeof MobileNotification>;
