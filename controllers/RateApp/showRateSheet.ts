/*
 * Shows the app's own sheet with a request for a rating and records the answer. Agreeing leads to
 * the store page, declining just logs the refusal.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {AnalyticsController} from '@/core/AnalyticsController';
import {AnalyticsPageProps} from '@/core/AnalyticsPageProps';
import {showAlertViewSheet} from '@/navigation/showAlertViewSheet';
import {openStorePage} from './openStorePage';

/**
 * Both answers are logged as the same event and differ only in `user_agreed`.
 */
const logAnswer = (user_agreed: boolean) =>
  AnalyticsController.log(
    AnalyticsPageProps.rateMeAlert({eventType: ANALYTICS_EVENT_NAMES._LOAD, innerProps: {user_agreed}}),
  );

/** Asks for a rating if the store can't show its own dialog. */
export const showRateSheet = () =>
  showAlertViewSheet({
    title: 'Rate Quillnest',
    subtitle: 'If you enjoy using Quillnest, would you mind taking a moment to rate it? Thanks for your support!',
    actions: [
      {
        label: 'YES, RATE QUILLNEST',
        theme: 'primary',
        onPress: () => {
          // Not awaited, so the answer is logged without waiting for the store page to open.
          void openStorePage();
          logAnswer(true);
        },
      },
      {label: 'NO THANKS', theme: 'secondary', onPress: () => logAnswer(false)},
    ],
  });
