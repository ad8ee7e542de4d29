/*
 * Shows the upper part of the calendar: a heading that turns the page, the weekday names, and
 * either the month's pages or a single week. The chosen day and the visible month belong to the
 * parent and are changed through its two callbacks. Whether the calendar is folded decides which
 * of them the heading uses and which date it names.
 */
import {useState} from 'react';
import {Pressable, StyleSheet, useWindowDimensions, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {addDays, dateOfDay, monthStart} from '@/core/date/dayKeys';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {SHORT_DAY_NAMES} from '@/core/date/names';
import {MonthHead, NARROWEST_FOR_NAMES} from '@/src/app/Components/fields/MonthHead';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {MonthPages} from './MonthPages';
import {Week} from './Week';
import {sundayBefore} from './weeksOf';

interface MonthCalendarProps {
  day: string;
  /** The first day of the visible month. */
  month: string;
  onDayPress(day: string): void;
  onMonthChange(month: string): void;
}

/** A lower window, such as a laptop's browser at 200% zoom, only has room for a week above the entries. */
const LOWEST_FOR_MONTH = 520;

/** The handle below the calendar switches between the month and the week of the chosen day. */
export function MonthCalendar({day, month, onDayPress, onMonthChange}: MonthCalendarProps) {
  // Holds the member's wish apart from `hasRoom`. If the window becomes too low, the week is
  // shown, but the month returns as soon as there is room again.
  const [isOnlyWeekWanted, setOnlyWeekWanted] = useState(false);
  const {width, height} = useWindowDimensions();
  const hasRoom = height >= LOWEST_FOR_MONTH;
  const isFolded = isOnlyWeekWanted || !hasRoom;
  const fold = () => {
    setOnlyWeekWanted(!isFolded);
    // The visible month may be far from the chosen day after some swipes. With 2026-12-15 chosen
    // and March 2027 visible, this goes back to 2026-12-01, so that folding and unfolding stay
    // around the chosen day.
    onMonthChange(monthStart(day));
  };
  // A folded calendar turns by choosing the same weekday of another week, so the agenda changes
  // too: with `by` as 1, 2026-12-29 becomes 2027-01-05. Unfolded, the visible month changes and
  // the chosen day stays.
  const turn = (by: number) => (isFolded ? onDayPress(addDays(day, by * 7)) : onMonthChange(monthStart(month, by)));

  // The weekday names are hidden from screen readers, because the label of each day in `Week`
  // already contains its weekday.
  return (
    <View style={styles.calendar}>
      <MonthHead
        title={formatWithPattern(dateOfDay(isFolded ? day : month), 'MMMM YYYY')}
        onTurn={turn}
        unit={isFolded ? 'week' : 'month'}
      />
      <View aria-hidden style={styles.weekdays}>
        {SHORT_DAY_NAMES.map(name => (
          <PaperText key={name} style={[Typography.body16, styles.weekday]}>
            {width < NARROWEST_FOR_NAMES ? name[0] : name}
          </PaperText>
        ))}
      </View>
      {isFolded ? (
        <Week first={sundayBefore(day)} day={day} onDayPress={onDayPress} />
      ) : (
        <MonthPages day={day} month={month} onDayPress={onDayPress} onMonthChange={onMonthChange} />
      )}
      {hasRoom ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={isFolded ? 'Show the month' : 'Show only the week'}
          onPress={fold}
          style={({pressed}) => [styles.fold, pressed && styles.pressed]}
        >
          <View style={styles.knob} />
        </Pressable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  calendar: {borderBottomWidth: 1, borderColor: Colors.GREY._FOUR},
  weekdays: {flexDirection: 'row', paddingHorizontal: 12, paddingBottom: 4},
  weekday: {flex: 1, textAlign: 'center', color: Colors.GREY._THREE},
  fold: {height: 44, marginVertical: -8, alignItems: 'center', justifyContent: 'center'},
  knob: {width: 38, height: 5, borderRadius: 3, backgroundColor: Colors.GREY._FOUR},
  pressed: {opacity: 0.6},
});
