/*
 * Shows the dates, times and timezone of a new project. It keeps no state: each change is written
 * to the shared form, and the new values come back through the `form` prop.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {CalendarViewController} from '@/controllers/Calendar/CalendarViewController';
import {TimezoneButton} from '@/src/app/Components/buttons/TimezoneButton';
import {DateTimeSection, datesOf} from '@/src/app/Components/fields/DateTimeSection';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import type {ProjectFormState} from './projectForm';

const EVENTS = {
  startDate: 'createProject.startDate',
  startTime: 'createProject.startTime',
  endDate: 'createProject.endDate',
  endTime: 'createProject.endTime',
} as const;

export function DatesSection({form}: {form: ProjectFormState}) {
  // The current zone is read when the button is pressed, and the form keeps it until the picker
  // calls back.
  const handleTimezone = () =>
    CalendarViewController.newShowChooseTimezone(
      timezone => form.setFieldValue('timezone', timezone),
      form.values.timezone,
    );

  // Date errors are passed on without waiting for `isTouched`, unlike those of the name and type.
  // A form without dates still shows none, as formValidation skips the date checks until both
  // dates are set.
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Icon name="calendar" color={Colors.GREY._TWO} />
        <PaperText accessibilityRole="header" aria-level={2} style={[Typography.title14, styles.title]}>
          DATES
        </PaperText>
        <TimezoneButton timezone={form.values.timezone} handleTimezone={handleTimezone} />
      </View>
      <DateTimeSection
        dates={datesOf(form.values)}
        errors={datesOf(form.errors)}
        onChange={form.setFieldValue}
        events={EVENTS}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: {marginVertical: 40},
  header: {flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 8},
  title: {flex: 1, letterSpacing: 0.3, color: Colors.GREY._TWO},
});
