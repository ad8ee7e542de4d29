import {type ReactNode, useLayoutEffect, useMemo, useRef, useState} from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import {monthStart} from '@/core/date/dayKeys';
import {inertProps} from '@/src/app/Components/pages/inertProps';

interface MonthPagerProps {
  /** The first day of the month that shows. */
  month: string;
  height: number;
  testID?: string;
  onMonthChange(month: string): void;
  /** Draws a month, given by its first day. */
  children(month: string): ReactNode;
}

/** How many months there are on either side of the one with which it begins. */
const REACH = 60;

/** One month at a time, side by side, as wide as the window. Only the shown one and its neighbours are built. */
export function MonthPager(props: MonthPagerProps) {
  const {width} = useWindowDimensions();
  return <Months key={width} width={width} {...props} />;
}

function Months({width, month, height, testID, onMonthChange, children}: MonthPagerProps & {width: number}) {
  const [origin, setOrigin] = useState(month);
  const months = useMemo(
    () => Array.from({length: 2 * REACH + 1}, (_, at) => monthStart(origin, at - REACH)),
    [origin],
  );
  const place = months.indexOf(month);
  if (place < 0) setOrigin(month);

  const scroller = useRef<ScrollView>(null);
  const scrolledTo = useRef(-1);
  useLayoutEffect(() => {
    if (place < 0 || scrolledTo.current === place) return;
    scrolledTo.current = place;
    scroller.current?.scrollTo({x: place * width, animated: false});
  }, [place, width]);

  const onScroll = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (!scroller.current) return; // a browser tells of the last movement once more, later
    const at = Math.round(nativeEvent.contentOffset.x / width);
    if (at === scrolledTo.current || !months[at]) return;
    scrolledTo.current = at;
    onMonthChange(months[at]);
  };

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
      testID={testID}
    >
      {months.map((first, at) => {
        const distance = Math.abs(at - place);
        return (
          <View key={first} {...(distance === 1 && inertProps)} style={[styles.page, {width}]}>
            {distance <= 1 ? children(first) : null}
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
