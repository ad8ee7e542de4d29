/*
 * Shows the start and the end of a project as four fields that open pickers. A tap hands the
 * field's current text and its event to `openMomentMenu`, and the selected text comes back through
 * `AppEventBus`, where a listener passes it to `onChange`. Clearing skips the bus and calls
 * `onChange` with an empty text. The section keeps no copy of the dates, so the parent has to pass
 * the new texts back in `dates`.
 */
import {pick} from 'es-toolkit';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {openMomentMenu} from '@/controllers/Projects/openMomentMenu';
import {AppEventBus} from '@/core/AppEventBus';
import type {EventOf} from '@/core/AppEvents';
import {ClickableTextInput} from '@/src/app/Components/fields/ClickableTextInput';
import {memoDeep} from '@/src/app/Components/fields/memoDeep';
import type {FormErrors} from '@/src/app/Components/fields/useFormState';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

/**
 * `time` names the field that can be cleared along with a date. The time fields must not have this
 * key, because `clear` uses its presence to tell the two kinds apart.
 */
const FIELDS = {
  startDate: {kind: 'date', label: 'Start date', time: 'startTime'},
  startTime: {kind: 'time', label: 'Start time'},
  endDate: {kind: 'date', label: 'End date', time: 'endTime'},
  endTime: {kind: 'time', label: 'End time'},
} as const;

type FieldName = keyof typeof FIELDS;

const names = Object.keys(FIELDS) as FieldName[];

/** Texts such as "Tue, Mar 5, 2024" and "9:30am", or empty texts. */
export type ProjectDates = Record<FieldName, string>;

interface DateTimeSectionProps {
  dates: ProjectDates;
  errors: FormErrors<ProjectDates>;
  onChange(name: FieldName, text: string): void;
  /** The pickers emit these events with the date or time that the member has selected. */
  events: Record<FieldName, EventOf<string>>;
  /** Whether clearing a date also clears its time, for forms in which a time without a date has no meaning. */
  isTimeClearedWithDate?: boolean;
}

export const DateTimeSection = memoDeep(function DateTimeSection({
  dates,
  errors,
  onChange,
  events,
  isTimeClearedWithDate,
}: DateTimeSectionProps) {
  // The listeners hold on to the `onChange` and `events` of the render in which they were added,
  // so `onChange` mustn't depend on values that it captured in that render.
  useOnMount(() => {
    const subscriptions = names.map(name =>
      AppEventBus.instance.addListener(events[name], text => onChange(name, text)),
    );
    // Without this, the listeners would go on calling `onChange` after the section is gone.
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  });

  // With `isTimeClearedWithDate`, clearing `startDate` calls `onChange` for `startDate` and then
  // for `startTime`, while clearing `startTime` makes one call. The calls follow each other
  // directly, so the second mustn't overwrite the result of the first with older values.
  const clear = (name: FieldName) => {
    const field = FIELDS[name];
    onChange(name, '');
    if (isTimeClearedWithDate && 'time' in field) onChange(field.time, '');
  };

  const field = (name: FieldName) => (
    <View style={FIELDS[name].kind === 'date' ? styles.date : styles.time}>
      <ClickableTextInput
        label={FIELDS[name].label}
        value={dates[name]}
        error={errors[name]}
        onPress={() =>
          openMomentMenu({
            ...FIELDS[name],
            text: dates[name],
            eventToEmit: events[name],
            onClear: () => clear(name),
          })
        }
      />
    </View>
  );

  // The second row ends with an empty view as wide as the "to" in the first, so that the fields of
  // both rows have the same width.
  return (
    <>
      <View style={styles.row}>
        <View style={styles.fields}>
          {field('startDate')}
          {field('startTime')}
        </View>
        <PaperText style={[Typography.body16, styles.to]}>to</PaperText>
      </View>
      <View style={styles.row}>
        <View style={styles.fields}>
          {field('endDate')}
          {field('endTime')}
        </View>
        <View style={styles.to} />
      </View>
    </>
  );
});

/**
 * Picks the four entries out of a larger object, such as all the values of a form. Names that the
 * object doesn't have are left out.
 */
export const datesOf = <Entries extends Partial<ProjectDates>>(entries: Entries) => pick(entries, names);

/**
 * A date and its time fit next to each other from a width of 168 + 8 + 98 = 274. Below that the
 * time wraps, and both grow to the full width.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'flex-end', gap: 8},
  // On the narrowest phones the time is below its date, because both texts would be cut off next to each other.
  fields: {flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 8},
  date: {flexBasis: 168, flexGrow: 1},
  time: {flexBasis: 98, flexGrow: 1},
  to: {width: 22, marginBottom: 38, color: Colors.GREY._TWO},
});
