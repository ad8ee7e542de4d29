/*
 * Names the events that can lead to asking for an app rating. Test sends have their own values, so
 * they can be told apart from files really sent to clients.
 */
import type {ValueOf} from './ValueOf';

export const ERateAppTriggers = {
  LegacyFileSent: 'legacy_file_sent',
  SmartFileSent: 'smart_file_sent',
  LegacyFileTestSent: 'legacy_file_test_sent',
  SmartFileTestSent: 'smart_file_test_sent',
  SessionScheduled: 'session_scheduled',
  SessionLinkSent: 'session_link_sent',
  PaymentReceived: 'payment_received',
  ContractSigned: 'contract_signed',
  ProjectCreated: 'project_created',
  NewInquiry: 'new_inquiry',
  ReferralEarned: 'referral_earned',
  SettingsTab: 'settings_tab',
} as const;

/**
 * Shares its name with the object, so one import serves as value and type.
 */
export type ERateAppTriggers = ValueOf<typeof ERateAppTriggers>;
