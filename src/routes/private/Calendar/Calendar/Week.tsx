/*
 * Draws a row of seven days from a given Sunday, both for the month's pages and for the folded
 * calendar. `Week` works out the day keys and which of them are chosen or outside the month. `Day`
 * adds the dots from `CalendarFilter` and the ring around today from the store, and passes its key
 * up when pressed.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {CalendarFilter} from '@/controllers/Calendar/CalendarFilter';
import {addDays, dateOfDay, monthStart} from '@/core/date/dayKeys';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {selectedState} from '@/src/app/Components/buttons/selectedState';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {rootStore} from '@/stores/rootStore';

interface WeekProps {
  /** The Sunday with which the week begins. */
  first: string;
  /** The first day of a month. Days outside this month are grey and have no dots. */
  month?: string;
  day: string;
  onDayPress(day: string): void;
}

/**
 * `MonthPages` multiplies this by the number of weeks to get the pager's height, so a row must
 * really be this high, or the last week would be cut off.
 */
export const WEEK_HEIGHT = 44;

export const Week = observer(function Week({first, month, day, onDayPress}: WeekProps) {
  return (
    <View style={styles.week}>
      {[0, 1, 2, 3, 4, 5, 6].map(place => {
        // With `first` as 2026-11-29 and `month` as 2026-12-01, places 0 and 1 are November 29 and
        // 30 and therefore faint. The folded calendar passes no `month`, so none of its days is
        // faint, even in a week that spans two months.
        const key = addDays(first, place);
        return (
          <Day
            key={key}
            day={key}
            isFaint={!!month && monthStart(key) !== month}
            isChosen={key === day}
            onPress={onDayPress}
          />
        );
      })}
    </View>
  );
});

interface DayProps {
  day: string;
  isFaint: boolean;
  isChosen: boolean;
  onPress(day: string): void;
}

/**
 * An `observer` also skips rendering while its props stay the same, so choosing another day of the
 * same month renders just the days whose `isChosen` changes. This needs a stable `onPress`, which
 * `MonthPages` ensures.
 */
const Day = observer(function Day({day, isFaint, isChosen, onPress}: DayProps) {
  const date = dateOfDay(day);
  const dots = isFaint ? [] : CalendarFilter.getDateDots(day);
  const label = formatWithPattern(date, 'dddd, MMMM D, YYYY');

  // Dots can't be heard, so the label mentions the events. In the style arrays, later styles win:
  // a chosen day outside the month is both faint and chosen, and gets the white number on the
  // filled circle.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={dots.length ? `${label}, has events` : label}
      {...selectedState(isChosen)}
      onPress={() => onPress(day)}
      style={({pressed}) => [styles.day, pressed && styles.pressed]}
    >
      <View style={[styles.circle, day === rootStore.calendarStore.today && styles.today, isChosen && styles.chosen]}>
        <PaperText
          style={[Typography.subtitle16, styles.number, isFaint && styles.faint, isChosen && styles.chosenNumber]}
        >
          {date.getDate()}
        </PaperText>
      </View>
      <View style={styles.dots}>
        {dots.map(({key, color}) => (
          <View key={key} style={[styles.dot, {backgroundColor: color}]} />
        ))}
      </View>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  week: {flexDirection: 'row', height: WEEK_HEIGHT, paddingHorizontal: 12},
  day: {flex: 1, alignItems: 'center'},
  pressed: {opacity: 0.6},
  circle: {width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center'},
  today: {borderWidth: 1.5, borderColor: Colors._QUILLNEST},
  chosen: {backgroundColor: Colors._QUILLNEST},
  number: {fontWeight: '500', color: Colors.GREY._TWO},
  faint: {color: Colors.GREY._FOUR},
  chosenNumber: {color: Colors.WHITE._ONE},
  dots: {flexDirection: 'row', gap: 4, marginTop: 3},
  dot: {width: 5, height: 5, borderRadius: 3},
});
