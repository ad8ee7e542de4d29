/*
 * Shows the member's app preferences as groups of switches. `useAppPreferencesViewViewController`
 * returns an entry for each switch, holding its value and change handler, or a falsy value when
 * the switch is not offered. The component spreads an entry into its row and leaves out the rows
 * without one.
 */
import {observer} from 'mobx-react-lite';
import {ScrollView, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {EntityUINames} from '@/constants/EntityUINames';
import {SettingRowWithToggle} from '@/src/app/Components/fields/SettingRowWithToggle';
import {SettingsGroupTitle} from '@/src/app/Components/texts/SettingsGroupTitle';
import {useAppPreferencesViewViewController} from './useAppPreferencesViewViewController';

/**
 * The hook runs inside the observer's render, so observable settings it reads also make this
 * screen render again. Reading them outside the render would leave the switches stale.
 */
export const AppPreferences = observer(function AppPreferences({componentId}: {componentId: string}) {
  const {priorityLeads, aiComposer, calendarEvents, teamCalendars, legacyFiles, shakeToReport} =
    useAppPreferencesViewViewController(componentId);

  // The AI title needs a condition because both of its rows are optional. The other two groups
  // have a row that is always shown, calendar events and the support shake, so their titles never
  // stand alone.
  return (
    <ScrollView style={styles.screen}>
      {priorityLeads || aiComposer ? <SettingsGroupTitle text="AI OPTIONS" /> : null}
      <View style={styles.rows}>
        {priorityLeads ? (
          <SettingRowWithToggle
            title="Priority leads from contact forms"
            body="Predicts booking likelihood & value per inquiry."
            {...priorityLeads}
          />
        ) : null}
        {aiComposer ? (
          <SettingRowWithToggle
            title={EntityUINames.AI_COMPOSER_FEATURE_NAME}
            body="Crafts draft responses to new lead inquiries."
            {...aiComposer}
          />
        ) : null}
      </View>

      <SettingsGroupTitle text="CALENDARS" />
      <View style={styles.rows}>
        <SettingRowWithToggle
          title="Mobile calendar events"
          body="Adds events to your Quillnest calendar."
          {...calendarEvents}
        />
        {teamCalendars ? (
          <SettingRowWithToggle
            title="Team calendars"
            body="Owner and team members can see each other’s calendars."
            {...teamCalendars}
          />
        ) : null}
      </View>

      <SettingsGroupTitle text="OTHER" />
      <View style={styles.rows}>
        {legacyFiles ? (
          <SettingRowWithToggle title="Legacy files" body="Create and send legacy files." {...legacyFiles} />
        ) : null}
        <SettingRowWithToggle
          title="Support team"
          body="Contact support with a shake of your phone."
          containerStyle={styles.last}
          {...shakeToReport}
        />
      </View>
    </ScrollView>
  );
});

/**
 * `last` removes the bottom border of the support row. That row is drawn unconditionally at the
 * end, so the style needn't move when optional rows are missing.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._THREE},
  rows: {backgroundColor: Colors.WHITE._ONE},
  last: {borderBottomWidth: 0},
});
