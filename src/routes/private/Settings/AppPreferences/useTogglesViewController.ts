/*
 * Collects the handlers that run when a preference switch changes. Some are the controllers' own
 * functions passed straight through. The calendar and legacy file handlers add steps of their own:
 * handling permissions and tracking.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {
  disableNativeCalendarPermissions,
  enableNativeCalendarPermissions,
} from '@/controllers/Calendar/NativeCalendarPermissions';
import {updateShareTeamMembersCalendar} from '@/controllers/Calendar/teamCalendars';
import {SettingsViewActions} from '@/controllers/Settings/SettingsViewActions';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {PreferencesController} from '@/model/controllers/PreferencesController';

/** When the member comes back from the system's settings, the Settings tab reads the permission again. */
async function onToggleShowCalendarEvents(isOn: boolean) {
  // Read before the switch is changed, so a failure can bring back the earlier value.
  const before = SettingsViewActions.getIsCalendarEnabled();
  // Set at once, so the switch doesn't wait for the permission. When turning on, the answer then
  // replaces it: an answer of false turns the switch off again.
  SettingsViewActions.setCalendarEnabled(isOn);
  try {
    if (isOn) SettingsViewActions.setCalendarEnabled(await enableNativeCalendarPermissions());
    else await disableNativeCalendarPermissions();
  } catch (error) {
    // If turning off fails, `before` was true and the switch goes back on.
    Log.log('_toggleCalendarPermissions failed - reverting to false ', error);
    SettingsViewActions.setCalendarEnabled(before);
  }
}

function onToggleLegacyFiles(isOn: boolean) {
  SettingsViewActions.setLegacyFileBuilderVisible(isOn);
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'toggle_legacy_builder', {
    page: 'start_from',
    toggled_to: isOn ? 'files_enabled' : 'files_disabled',
  });
}

export const useTogglesViewController = () => ({
  onTogglePriorityLeads: SettingsViewActions.updatePriorityLeadsData,
  onToggleAIComposer: SettingsViewActions.updateAIComposerData,
  onToggleShowCalendarEvents,
  onToggleTeamCalendars: updateShareTeamMembersCalendar,
  onToggleLegacyFiles,
  // The arrow calls the method on its controller, which keeps `this`.
  onToggleShakeToReport: (isOn: boolean) => PreferencesController.updateShakeAndScreenShotReports(isOn),
});
