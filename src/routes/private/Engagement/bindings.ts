import {nothing, notReady} from '@/src/routes/Binding';

export const engagementBindings = {
  Zen: {load: notReady},
  Celebration: {load: nothing, hasGestureRoot: true},
  Referral: {load: notReady},
  ReferralShared: {load: notReady, hasGestureRoot: true},
  InvoiceTour: {load: notReady, hasGestureRoot: true},
  ShowContentFeed: {load: notReady},
} as const;
