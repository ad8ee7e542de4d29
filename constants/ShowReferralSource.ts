/*
 * Names the places from which the referral screen can be opened, as texts with a matching union
 * type.
 */
import type {ValueOf} from './ValueOf';

export const ShowReferralSource = {
  TRIGGER: 'trigger',
  TOOLS: 'tools',
  SETTINGS: 'settings',
  DEEP_LINK: 'deep_link',
} as const;

export type ShowReferralSource = ValueOf<typeof ShowReferralSource>;
