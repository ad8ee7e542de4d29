import {useLayoutEffect, useRef, useState} from 'react';
import {type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet} from 'react-native';
import {ChoiceRow} from '@/src/app/Components/lists/ChoiceRow';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface WheelProps {
  label: string;
  items: readonly string[];
  /** The place of the chosen item, or -1. */
  chosen: number;
  onChoose(place: number): void;
}

const ROW = 44;
const HEIGHT = 5 * ROW;
/** Brings the first row and the last one to the middle. */
const EDGE = (HEIGHT - ROW) / 2;

/** One of several values, chosen by a tap or by turning it to the middle. */
export function Wheel({label, items, chosen, onChoose}: WheelProps) {
  const scroller = useRef<ScrollView>(null);
  const place = useRef<number>(undefined);
  const [start] = useState({x: 0, y: Math.max(chosen, 0) * ROW});
  // The keyboard and the screen reader scroll, too, to where they look.
  const isTurning = useRef(false);
  const startTurning = () => {
    isTurning.current = true;
  };
  const endTurning = () => {
    isTurning.current = false;
  };

  const turnTo = (next: number) => {
    const isFirst = place.current === undefined;
    place.current = next;
    endTurning();
    scroller.current?.scrollTo({y: Math.max(next, 0) * ROW, animated: !isFirst});
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another choice turns the wheel
  useLayoutEffect(() => {
    if (place.current !== chosen) turnTo(chosen);
  }, [chosen]);

  const onScroll = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (!scroller.current || !isTurning.current) return; // a browser tells of the last movement once more, later
    const next = Math.round(nativeEvent.contentOffset.y / ROW);
    if (next === place.current || !(next in items)) return;
    place.current = next;
    onChoose(next);
  };

  return (
    <ScrollView
      ref={scroller}
      accessibilityRole="radiogroup"
      accessibilityLabel={label}
      contentOffset={start}
      nestedScrollEnabled
      pagingEnabled
      snapToOffsets={items.map((_, at) => at * ROW)} // an interval is rounded to whole pixels, and would add up
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={onScroll}
      onScrollBeginDrag={startTurning}
      onTouchMove={startTurning}
      {...({onWheel: startTurning} as object)}
      onMomentumScrollEnd={endTurning}
      onFocus={endTurning}
      style={styles.wheel}
      contentContainerStyle={styles.rows}
    >
      {items.map((item, at) => (
        <ChoiceRow
          // biome-ignore lint/suspicious/noArrayIndexKey: a value may stand on it twice
          key={at}
          isSelected={at === chosen}
          onPress={() => {
            turnTo(at);
            if (at !== chosen) onChoose(at);
          }}
          style={styles.row}
        >
          <PaperText numberOfLines={1} style={[Typography.body18, styles.text]}>
            {item}
          </PaperText>
        </ChoiceRow>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  wheel: {flex: 1, height: HEIGHT, scrollPaddingBlock: EDGE} as object, // or a browser rests two rows off
  rows: {paddingVertical: EDGE},
  // What has no room beside the text, which is the tick, goes to a second line, out of sight.
  row: {
    height: ROW,
    minHeight: ROW,
    paddingVertical: (ROW - Typography.body18.lineHeight) / 2,
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    overflow: 'hidden',
    outlineOffset: -2, // the wheel would cut it off
  },
  text: {maxWidth: '100%'},
});
