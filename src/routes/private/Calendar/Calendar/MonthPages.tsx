import {useLayoutEffect, useMemo, useRef, useState} from 'react';
import {type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, View} from 'react-native';
import {monthStart} from '@/core/date/dayKeys';
import {outOfReach} from '@/src/app/Components/pages/outOfReach';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {WEEK_HEIGHT, Week} from './Week';
import {weeksOf} from './weeksOf';

interface MonthPagesProps {
  /** Of the window. Pages of another width begin anew. */
  width: number;
  day: string;
  month: string;
  onDayPress(day: string): void;
  onMonthChange(month: string): void;
}

/** How many months there are on either side of the one with which it begins. */
const REACH = 60;

/** One month at a time, side by side. Only the shown one and its neighbours are built. */
export function MonthPages({width, day, month, onDayPress, onMonthChange}: MonthPagesProps) {
  const [origin, setOrigin] = useState(month);
  const months = useMemo(
    () => Array.from({length: 2 * REACH + 1}, (_, at) => monthStart(origin, at - REACH)),
    [origin],
  );
  const place = months.indexOf(month);
  if (place < 0) setOrigin(month);

  const pressDay = useLatestCallback(onDayPress); // or every turn would draw all three months anew
  const scroller = useRef<ScrollView>(null);
  const scrolledTo = useRef(-1);
  useLayoutEffect(() => {
    if (place < 0 || scrolledTo.current === place) return;
    scrolledTo.current = place;
    scroller.current?.scrollTo({x: place * width, animated: false});
  }, [place, width]);

  const onScroll = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    const at = Math.round(nativeEvent.contentOffset.x / width);
    if (at === scrolledTo.current || !months[at]) return;
    scrolledTo.current = at;
    onMonthChange(months[at]);
  };

  const height = weeksOf(month).length * WEEK_HEIGHT;
  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled
      contentOffset={{x: REACH * width, y: 0}}
      showsHorizontalScrollIndicator={false}
      onScroll={onScroll}
      scrollEventThrottle={16}
      style={styles.pages}
      contentContainerStyle={{height}}
      testID="calendar.months"
    >
      {months.map((first, at) => {
        const distance = Math.abs(at - place);
        return (
          <View key={first} {...(distance === 1 && outOfReach)} style={[styles.page, {width}]}>
            {distance <= 1
              ? weeksOf(first).map(sunday => (
                  <Week key={sunday} first={sunday} month={first} day={day} onDayPress={pressDay} />
                ))
              : null}
          </View>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  pages: {flexGrow: 0},
  page: {height: '100%', overflow: 'hidden'}, // a longer neighbour would let the keyboard scroll the month upwards
});
