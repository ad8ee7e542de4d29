/*
 * Shows the dates, timezone and address of an existing project for editing. It holds no state:
 * changed dates and times go out through `onChange`, a press on the timezone or address is passed
 * to the parent, and the result comes back as new props.
 */
import {StyleSheet, View} from 'react-native';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {Colors} from '@/constants/Colors';
import {TimezoneButton} from '@/src/app/Components/buttons/TimezoneButton';
import {BaseWrappedComponentView} from '@/src/app/Components/domain/BaseWrappedComponentView';
import {ClickableTextInput} from '@/src/app/Components/fields/ClickableTextInput';
import {DateTimeSection, type ProjectDates} from '@/src/app/Components/fields/DateTimeSection';
import {memoDeep} from '@/src/app/Components/fields/memoDeep';
import type {FormErrors} from '@/src/app/Components/fields/useFormState';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {timezoneName} from './projectEdits';

/**
 * Takes the values it shows, not the whole form, so that a change to another field, such as the
 * project's name, leaves its data props equal.
 */
interface DatesAndLocationsEditViewProps {
  dates: ProjectDates;
  errors: FormErrors<ProjectDates>;
  /**
   * Goes through timezoneName before it's shown, so this isn't the display text.
   */
  timezone: string;
  location: string;
  /**
   * Takes 'location' besides the date fields, because clearing the address is reported here as an
   * empty text, while a press to choose one goes to onLocationPress.
   */
  onChange(name: keyof ProjectDates | 'location', text: string): void;
  onTimezonePress(): void;
  onLocationPress(): void;
}

const {START, END} = EVENT.PROJECT.EDIT.FIELD.SELECT_DATE;
/**
 * Puts the constants under the field names, the same four keys that the form for a new project
 * passes to DateTimeSection.
 */
const EVENTS = {startDate: START._DATE, startTime: START._TIME, endDate: END._DATE, endTime: END._TIME};

/**
 * TimezoneButton takes an object, so the name is wrapped as `displayName`.
 */
export const DatesAndLocationsEditView = memoDeep(
  ({dates, errors, timezone, location, onChange, onTimezonePress, onLocationPress}: DatesAndLocationsEditViewProps) => (
    <View style={styles.section}>
      <View style={styles.header}>
        <Icon name="calendar" color={Colors.GREY._TWO} />
        <PaperText accessibilityRole="header" aria-level={2} style={[Typography.title14, styles.title]}>
          DATES & LOCATIONS
        </PaperText>
        <TimezoneButton timezone={{displayName: timezoneName(timezone)}} handleTimezone={onTimezonePress} />
      </View>
      <BaseWrappedComponentView style={styles.panel}>
        <PaperText style={[Typography.emphasis14, styles.grey]}>Project date</PaperText>
        <DateTimeSection dates={dates} errors={errors} onChange={onChange} events={EVENTS} isTimeClearedWithDate />
        <PaperText style={[Typography.emphasis14, styles.grey]}>Project location</PaperText>
        <ClickableTextInput
          label="Address"
          value={location}
          icon="pin"
          iconColor={Colors.GREY._TWO}
          onPress={onLocationPress}
          onClear={() => onChange('location', '')}
        />
      </BaseWrappedComponentView>
    </View>
  ),
);

const styles = StyleSheet.create({
  section: {marginVertical: 8},
  header: {flexDirection: 'row', alignItems: 'center', gap: 8},
  title: {flex: 1, letterSpacing: 0.3, color: Colors.GREY._TWO},
  panel: {paddingHorizontal: 12, paddingVertical: 16},
  grey: {color: Colors.GREY._TWO},
});
