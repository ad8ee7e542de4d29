import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {DateFormats} from '@/core/DateFormats';
import {SHORT_DAY_NAMES} from '@/core/date/names';
import {printDate} from '@/core/date/printDate';
import {selectedState} from '@/src/app/Components/buttons/selectedState';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {MonthHead} from './MonthHead';

interface MonthGridProps {
  /** The marked day, "2027-03-05". */
  day?: string;
  onDayPress(day: string): void;
  /** 0 is Sunday. */
  firstWeekday?: number;
}

const keyOf = (date: Date) => printDate(date, DateFormats.DATE_FORMAT);

function daysOf(month: Date) {
  const [year, index] = [month.getFullYear(), month.getMonth()];
  return Array.from({length: new Date(year, index + 1, 0).getDate()}, (_, day) => new Date(year, index, day + 1));
}

/** In percent of the width. */
const CELL = 100 / 7;

/** A calendar to tap a day in. It opens on the present month. */
export function MonthGrid({day, onDayPress, firstWeekday = 0}: MonthGridProps) {
  const [month, setMonth] = useState(() => new Date(new Date().setDate(1)));
  const turn = (months: number) => setMonth(new Date(month.getFullYear(), month.getMonth() + months, 1));
  const today = keyOf(new Date());
  const weekdays = [...SHORT_DAY_NAMES.slice(firstWeekday), ...SHORT_DAY_NAMES.slice(0, firstWeekday)];
  const weekdayOfFirst = (month.getDay() - firstWeekday + 7) % 7;

  return (
    <View style={styles.calendar}>
      <MonthHead title={printDate(month, DateFormats.DATE_MONTH_FORMAT)} onTurn={turn} />
      <View style={styles.days}>
        {weekdays.map(name => (
          <PaperText key={name} aria-hidden style={[Typography.subtitle14, styles.cell, styles.weekday]}>
            {name}
          </PaperText>
        ))}
        {daysOf(month).map((date, index) => {
          const key = keyOf(date);
          const isMarked = key === day;
          return (
            <Pressable
              key={key}
              accessibilityRole="button"
              accessibilityLabel={printDate(date, 'dddd, MMMM D, YYYY')}
              {...selectedState(isMarked)}
              onPress={() => onDayPress(key)}
              style={({pressed}) => [
                styles.cell,
                index === 0 && {marginLeft: `${weekdayOfFirst * CELL}%`},
                pressed && styles.pressed,
              ]}
            >
              <View style={[styles.day, isMarked && styles.marked]}>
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
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as the longest month, so that the arrows stay under the finger.
  calendar: {height: 44 * 8, paddingHorizontal: 8},
  days: {flexDirection: 'row', flexWrap: 'wrap'},
  cell: {width: `${CELL}%`, height: 44, alignItems: 'center', justifyContent: 'center'},
  weekday: {lineHeight: 44, textAlign: 'center', color: Colors.GREY._TWO},
  day: {width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center'},
  marked: {backgroundColor: Colors._QUILLNEST},
  today: {color: Colors.BLUE._THREE},
  pressed: {opacity: 0.6},
});
