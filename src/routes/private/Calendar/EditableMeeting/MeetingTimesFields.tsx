/*
 * Edits the start and end of a meeting through date and time dialogs, and switches it to all-day
 * and back. It keeps no state: one of the `with…` functions turns each choice into the next
 * `MeetingTimes`, `onChange` hands it to the parent, and it comes back as `times`. Both rows are
 * built by `row`, which finds its label and functions in `ENDS`.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {
  type MeetingTimes,
  withAllDay,
  withEndDay,
  withEndTime,
  withStartDay,
  withStartTime,
} from '@/controllers/Calendar/meetingTimes';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {pickDate, pickTime} from '@/platform/dateDialogs';
import {dismissKeyboard} from '@/platform/keyboard';
import {ClickableTextInput} from '@/src/app/Components/fields/ClickableTextInput';
import {PaperHelperText} from '@/src/app/Components/fields/PaperHelperText';
import {PaperSwitch} from '@/src/app/Components/fields/PaperSwitch';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface MeetingTimesFieldsProps {
  times: MeetingTimes;
  error?: string;
  onChange(times: MeetingTimes): void;
}

/**
 * The keys are also the names of the two dates in `MeetingTimes`, so `times[end]` reads the date
 * that belongs to the row.
 */
const ENDS = {
  start: {name: 'Start', withDay: withStartDay, withTime: withStartTime},
  end: {name: 'End', withDay: withEndDay, withTime: withEndTime},
} as const;

/** After the member has chosen a date, the dialog for its time opens at once. */
export function MeetingTimesFields({times, error, onChange}: MeetingTimesFieldsProps) {
  const row = (end: keyof typeof ENDS) => {
    const {name, withDay, withTime} = ENDS[end];
    // The single space is truthy, so the end fields get an error without any words. The message
    // itself appears once, below both rows.
    const problem = end === 'end' && error ? ' ' : undefined;

    // The times are a parameter because, right after `chooseDay`, the `times` of this render still
    // have the old date. Built on those, the new time would undo the date just chosen.
    const chooseTime = async (current: MeetingTimes) => {
      const time = await pickTime(current[end], `${name} time`);
      if (time) onChange(withTime(current, time));
    };
    const chooseDay = async () => {
      dismissKeyboard();
      const day = await pickDate(times[end], `${name} date`);
      if (!day) return;
      const moved = withDay(times, day);
      // The date is reported before the time dialog opens, so it's kept even if the member then
      // leaves that dialog without a time.
      onChange(moved);
      if (!times.allDay) await chooseTime(moved);
    };

    return (
      <View style={styles.row}>
        <View style={styles.date}>
          <ClickableTextInput
            label={`${name} date*`}
            value={formatWithPattern(times[end], 'ddd MMM D, YYYY')}
            error={problem}
            disableErrorView
            onPress={() => void chooseDay()}
          />
        </View>
        {times.allDay ? null : (
          <View style={styles.time}>
            <ClickableTextInput
              label={`${name} time*`}
              value={formatWithPattern(times[end], 'hh:mmA')}
              error={problem}
              disableErrorView
              onPress={() => {
                dismissKeyboard();
                void chooseTime(times);
              }}
            />
          </View>
        )}
      </View>
    );
  };

  // Both the row and the switch call this. It ignores the switch's argument and inverts
  // `times.allDay`, so both lead to the same result. The `Pressable` isn't an accessibility
  // element itself, which leaves the switch as the one control for screen readers.
  const toggle = () => onChange(withAllDay(times, !times.allDay));
  return (
    <>
      {row('start')}
      {row('end')}
      <PaperHelperText type="error" style={!error && styles.noError}>
        {error}
      </PaperHelperText>
      <Pressable accessible={false} tabIndex={-1} onPress={toggle} style={styles.allDay}>
        <PaperSwitch
          value={times.allDay}
          onValueChange={toggle}
          color={Colors.BLUE._THREE}
          accessibilityLabel="All day"
        />
        <PaperText style={Typography.body16}>All day</PaperText>
      </Pressable>
    </>
  );
}

const styles = StyleSheet.create({
  // On very narrow screens, the time is below its date. Side by side, both would be cut off.
  row: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, marginBottom: 12},
  date: {flexBasis: 168, flexGrow: 7},
  time: {flexBasis: 98, flexGrow: 4},
  noError: {height: 0, minHeight: 0, paddingVertical: 0},
  allDay: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 16},
});
