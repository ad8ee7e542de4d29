/*
 * Decides which preference switches the member gets and what they show. Values are read from the
 * settings controllers on each render, and the handlers come from `useTogglesViewController`, so
 * no copy of a setting is kept here. On mount it also requests the company settings if the team
 * calendar setting is still unknown, since that switch depends on them.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Screens} from '@/constants/Screens';
import {
  isShareTeamMembersCalendar,
  isTeamCalendarSettingKnown,
  refreshCompanySettings,
} from '@/controllers/Calendar/teamCalendars';
import {SettingsViewActions} from '@/controllers/Settings/SettingsViewActions';
import {ApiKeys} from '@/core/ApiKeys';
import {tryAndLog} from '@/core/tryAndLog';
import {CompanyController} from '@/model/controllers/CompanyController';
import {PreferencesController} from '@/model/controllers/PreferencesController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {useTogglesViewController} from './useTogglesViewController';

const page = 'app_preference_view';

export function useAppPreferencesViewViewController(componentId: string) {
  const toggles = useTogglesViewController();
  const onBack = () => NavigationAdapter.pop(componentId);
  useNavigationScreen(
    componentId,
    {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: page, pageName: page},
    onBack,
    buttonId => buttonId === Screens.TABS.SETTINGS._APP_PREFERENCE._BACK && onBack(),
  );

  // Skipped when the setting is already known. The request isn't awaited, so the screen shows at
  // once without the team calendar row. The row can appear on a later render, once the setting is
  // known.
  useOnMount(() => {
    if (!isTeamCalendarSettingKnown()) void tryAndLog('Reading the company settings', refreshCompanySettings);
  });

  // Each optional entry is a chain of conditions ending in the switch's props, so it is falsy
  // unless all conditions hold. Priority leads, for example, needs both the key setting and the
  // enabled feature, and `!!` turns a missing wrapper into false. Being enabled only makes a
  // switch visible, while the opt-in is its value. Calendar events and the support shake have no
  // conditions. The shake counts as on only when it is exactly true, so an unset preference shows
  // as off.
  return {
    priorityLeads: !!ApiKeys.getApiKeysWrapper()?.SHOW_PRIORITY_LEADS_TOGGLE &&
      SettingsViewActions.isPriorityLeadsEnabled() && {
        value: SettingsViewActions.isPriorityLeadsOptIn(),
        onValueChange: toggles.onTogglePriorityLeads,
      },
    aiComposer: SettingsViewActions.isAIComposerEnabled() && {
      value: SettingsViewActions.isAIComposerOptIn(),
      onValueChange: toggles.onToggleAIComposer,
    },
    calendarEvents: {
      value: SettingsViewActions.getIsCalendarEnabled(),
      onValueChange: toggles.onToggleShowCalendarEvents,
    },
    // Not shown until the setting has loaded. The switch would be off, as if colleagues couldn't see the calendars.
    teamCalendars: CompanyController.isSuperAdmin() &&
      isTeamCalendarSettingKnown() && {
        value: isShareTeamMembersCalendar(),
        onValueChange: toggles.onToggleTeamCalendars,
      },
    legacyFiles: SettingsViewActions.shouldShowLegacyFileToggle() && {
      value: SettingsViewActions.getIsLegacyFileBuilderVisible(),
      onValueChange: toggles.onToggleLegacyFiles,
    },
    shakeToReport: {
      value: PreferencesController.isShakeAndScreenShotOn === true,
      onValueChange: toggles.onToggleShakeToReport,
    },
  };
}
