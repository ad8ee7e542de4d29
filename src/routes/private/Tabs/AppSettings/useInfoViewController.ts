/*
 * Collects the press handlers for the general section and the setup status row.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {askForAnAccountRemoval} from '@/controllers/Settings/askForAnAccountRemoval';
import {rateTheApp} from '@/controllers/Settings/rateTheApp';
import {SettingsViewActions} from '@/controllers/Settings/SettingsViewActions';
import {openGuide} from '@/controllers/SetupGuide/openGuide';
import {IntercomController} from '@/core/IntercomController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';

/**
 * Built once at module level, so each render gets the same object and handlers. The hook below
 * holds no state of its own.
 */
const infoProps = {
  onSetupStatusPress() {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'setup_guide_progress', {
      page: 'settings',
    });
    void openGuide();
  },
  // Wrapped in a function so that `instance` is read on the press, not when this module loads.
  onChatWithUsPress: () => IntercomController.instance.openIntercomChat(),
  onFAQPress: SettingsViewActions.showFAQ,
  onRateAppPress: rateTheApp,
  onRemoveAccountPress: askForAnAccountRemoval,
  onTermsAndPrivacyPress: SettingsViewActions.showTermsOfService,
};

export const useInfoViewController = () => ({infoProps});
