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
  /** The first day of the shown month. */
  month: string;
  height: number;
  testID?: string;
  onMonthChange(month: string): void;
  /** Renders the month that starts on this day. */
  children(month: string): ReactNode;
}

/** How many months the member can scroll back and forward from the month that was shown first. */
const REACH = 60;

/** Only the shown month and its neighbors are rendered. */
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
    if (!scroller.current) return; // browsers send the last scroll event late, even after the unmount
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
  // Without `overflow`, the keyboard could scroll the months vertically if one of them is taller.
  page: {height: '100%', overflow: 'hidden'},
});
