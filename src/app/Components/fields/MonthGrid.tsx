/*
 * Shows a calendar of one month at a time, in which the member can tap a day. Days and months are
 * passed around as text keys, and the sole state is the first day of the visible month. The arrows
 * in the head and the pager both set it, and the pager asks for the content of a page by the first
 * day of its month. A tapped day goes to `onDayPress` and is marked once the parent passes it back
 * as `day`.
 */
import {memo, useState} from 'react';
import {Pressable, StyleSheet, useWindowDimensions, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {DateFormats} from '@/core/DateFormats';
import {addDays, dateOfDay, daysFrom, monthStart} from '@/core/date/dayKeys';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {SHORT_DAY_NAMES} from '@/core/date/names';
import {selectedState} from '@/src/app/Components/buttons/selectedState';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {MonthHead, NARROWEST_FOR_NAMES} from './MonthHead';
import {MonthPager} from './MonthPager';

interface MonthGridProps {
  /** The marked day, such as "2027-03-05". */
  day?: string;
  markColor?: string;
  onDayPress(day: string): void;
  /** 0 is Sunday. */
  firstWeekday?: number;
}

/** The width of a day, in percent of the whole width. */
const CELL = 100 / 7;
/**
 * Shared by the day cells, the line of weekday names and the pager, whose height is 6 * 44 = 264.
 */
const CELL_HEIGHT = 44;
/** Every month takes up six weeks. If the height changed, the arrows could move away from the member's finger. */
const WEEKS = 6;

/** Opens with the current month. */
export function MonthGrid({day, markColor = Colors._QUILLNEST, onDayPress, firstWeekday = 0}: MonthGridProps) {
  // Computed in each render, so the highlight moves on with the first render after midnight. It
  // has to have the same format as the day keys, because `Month` compares them as texts.
  const today = formatWithPattern(new Date(), DateFormats.DATE_FORMAT);
  const [month, setMonth] = useState(() => monthStart(today));
  const {width} = useWindowDimensions();
  const pressDay = useLatestCallback(onDayPress); // otherwise all three months would render again
  // Moves the names before `firstWeekday` to the end: with 1, the row starts with Monday and ends
  // with Sunday.
  const weekdays = [...SHORT_DAY_NAMES.slice(firstWeekday), ...SHORT_DAY_NAMES.slice(0, firstWeekday)];

  return (
    <View>
      <View style={styles.head}>
        <MonthHead
          title={formatWithPattern(dateOfDay(month), DateFormats.DATE_MONTH_FORMAT)}
          onTurn={months => setMonth(monthStart(month, months))}
        />
      </View>
      <View aria-hidden style={styles.days}>
        {weekdays.map(name => (
          <PaperText key={name} style={[Typography.subtitle14, styles.cell, styles.weekday]}>
            {width < NARROWEST_FOR_NAMES ? name[0] : name}
          </PaperText>
        ))}
      </View>
      <MonthPager month={month} height={WEEKS * CELL_HEIGHT} onMonthChange={setMonth} testID="month.grid">
        {first => (
          <Month
            first={first}
            day={day}
            markColor={markColor}
            today={today}
            firstWeekday={firstWeekday}
            onDayPress={pressDay}
          />
        )}
      </MonthPager>
    </View>
  );
}

interface MonthProps extends Required<Pick<MonthGridProps, 'firstWeekday' | 'markColor' | 'onDayPress'>> {
  /**
   * The first day of the month. The number of days and the position in the week are both derived
   * from it.
   */
  first: string;
  day?: string;
  today: string;
}

const Month = memo(function Month({first, day, markColor, today, firstWeekday, onDayPress}: MonthProps) {
  // The number of empty cells before the first day. Adding 7 keeps the result from being negative:
  // if the month starts on a Sunday and the week on a Monday, it is (0 - 1 + 7) % 7 = 6. Even
  // then, 6 + 31 = 37 cells fit into six rows of seven.
  const weekdayOfFirst = (dateOfDay(first).getDay() - firstWeekday + 7) % 7;
  // The last day is found by going back one day from the start of the next month, so leap years
  // need no special case: "2028-02-01" leads to "2028-02-29". Only the first day gets a margin for
  // the empty cells, and the others follow it by wrapping.
  return (
    <View style={styles.days}>
      {daysFrom(first, addDays(monthStart(first, 1), -1)).map(key => {
        const date = dateOfDay(key);
        // A `day` in another format, such as "2027-3-5", would match no key and leave the month
        // without a mark.
        const isMarked = key === day;
        return (
          <Pressable
            key={key}
            accessibilityRole="button"
            accessibilityLabel={formatWithPattern(date, 'dddd, MMMM D, YYYY')}
            {...selectedState(isMarked)}
            onPress={() => onDayPress(key)}
            style={({pressed}) => [
              styles.cell,
              styles.reached,
              key === first && {marginLeft: `${weekdayOfFirst * CELL}%`},
              pressed && styles.pressed,
            ]}
          >
            <View style={[styles.day, isMarked && {backgroundColor: markColor}]}>
              <PaperText
                style={[Typography.body18, key === today && styles.today, isMarked && {color: Colors.WHITE._ONE}]}
              >
                {date.getDate()}
              </PaperText>
            </View>
          </Pressable>
        );
      })}
    </View>
  );
});

/**
 * The row of names and the months share `days` and `cell`, which keeps each name above its column.
 * The circle is 40 wide, but the whole cell around it reacts to taps.
 */
const styles = StyleSheet.create({
  head: {paddingHorizontal: 8},
  days: {flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 8},
  cell: {width: `${CELL}%`, height: CELL_HEIGHT, alignItems: 'center', justifyContent: 'center'},
  reached: {outlineOffset: -2}, // the page would cut off an outer outline
  weekday: {lineHeight: CELL_HEIGHT, textAlign: 'center', color: Colors.GREY._TWO},
  day: {width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center'},
  today: {color: Colors.BLUE._THREE},
  pressed: {opacity: 0.6},
});
