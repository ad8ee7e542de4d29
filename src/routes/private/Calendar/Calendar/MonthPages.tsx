/*
 * Fills the swipeable pager with the weeks of each month it asks for, and sets its height by the
 * visible month: December 2026 touches five weeks, from November 29 to January 2, which gives 5 *
 * 44 = 220.
 */
import {MonthPager} from '@/src/app/Components/fields/MonthPager';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {WEEK_HEIGHT, Week} from './Week';
import {weeksOf} from './weeksOf';

interface MonthPagesProps {
  day: string;
  month: string;
  onDayPress(day: string): void;
  onMonthChange(month: string): void;
}

export function MonthPages({day, month, onDayPress, onMonthChange}: MonthPagesProps) {
  const pressDay = useLatestCallback(onDayPress); // without it, each swipe would render three months again
  return (
    <MonthPager
      month={month}
      height={weeksOf(month).length * WEEK_HEIGHT}
      onMonthChange={onMonthChange}
      testID="calendar.months"
    >
      {first =>
        weeksOf(first).map(sunday => <Week key={sunday} first={sunday} month={first} day={day} onDayPress={pressDay} />)
      }
    </MonthPager>
  );
}
