/*
 * Gives the settings screen its handler for switching companies: the tap is tracked first, then
 * the action sheet opens without being awaited.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {CompanyViewController} from '@/controllers/Company/CompanyViewController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';

export const useSwitchCompanyViewController = () => ({
  onSwitchCompanyPress() {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'open select company', {
      page: 'profile_settings',
    });
    void CompanyViewController.showSelectCompanyActionSheet();
  },
});
