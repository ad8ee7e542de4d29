/*
 * Compares the times in the rating record with the pauses from the settings, in whole days, to
 * tell whether a rating or a referral prompt may appear.
 */
import type {RateAppRecord} from '@/stores/RateAppStore';

const MS_PER_DAY = 86_400_000;

interface PromptSettings {
  RATE_APP_1ST_TRIGGER_INTERVAL: number;
  RATE_APP_2ND_TRIGGER_INTERVAL: number;
  RATE_APP_3RD_TRIGGER_INTERVAL: number;
  REFERRALS_TRIGGER_INTERVAL: number;
}

/**
 * Strictly more than `days`: for a pause of 60, 60.9 days count as 60 and aren't enough, but 61
 * are.
 */
const haveDaysPassed = (days: number, since: number) => Math.floor((Date.now() - since) / MS_PER_DAY) > days;

/** The more often a member was asked, the longer the pause. */
export function isRatingDue(
  {triggersInitiated, lastTriggerInitiatedTimestamp}: RateAppRecord,
  settings: PromptSettings,
) {
  const pauses = [
    settings.RATE_APP_1ST_TRIGGER_INTERVAL,
    settings.RATE_APP_2ND_TRIGGER_INTERVAL,
    settings.RATE_APP_3RD_TRIGGER_INTERVAL,
  ];
  if (triggersInitiated === 0) return true;
  // One earlier request uses the first pause. A count above 3 has no pause and is never due.
  const pause = pauses[triggersInitiated - 1];
  return pause !== undefined && haveDaysPassed(pause, lastTriggerInitiatedTimestamp);
}

/**
 * A time of 0 means that the popup hasn't been shown, so it is due at once.
 */
export const isReferralDue = ({referralPopupShownTimestamp}: RateAppRecord, settings: PromptSettings) =>
  !referralPopupShownTimestamp || haveDaysPassed(settings.REFERRALS_TRIGGER_INTERVAL, referralPopupShownTimestamp);
