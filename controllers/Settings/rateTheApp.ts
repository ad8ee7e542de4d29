import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ERateAppTriggers} from '@/constants/ERateAppTriggers';
import {RateAppController} from '@/controllers/RateApp/RateAppController';
import {DatadogLogger} from '@/core/DatadogLogger';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';

/** Runs when the member taps the button in the settings, so it asks for a rating even if the last time was recent. */
export function rateTheApp() {
  DatadogLogger.log('user has rated the app', 'Info');
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'rate_app', {page: 'profile_settings'});
  void RateAppController.onTriggerInitiated(ERateAppTriggers.SettingsTab, true);
}
