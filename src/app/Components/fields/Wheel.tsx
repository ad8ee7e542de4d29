import {useLayoutEffect, useRef, useState} from 'react';
import {type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet} from 'react-native';
import {ChoiceRow} from '@/src/app/Components/lists/ChoiceRow';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface WheelProps {
  label: string;
  items: readonly string[];
  /** The index of the selected item, or -1. */
  chosen: number;
  onChoose(place: number): void;
}

const ROW = 44;
const HEIGHT = 5 * ROW;
/** The space above the first row and below the last one, so that both can be scrolled to the middle. */
const EDGE = (HEIGHT - ROW) / 2;

/** A wheel of values. The member selects a value by tapping it or by scrolling it to the middle. */
export function Wheel({label, items, chosen, onChoose}: WheelProps) {
  const scroller = useRef<ScrollView>(null);
  const place = useRef<number>(undefined);
  const [start] = useState({x: 0, y: Math.max(chosen, 0) * ROW});
  // True while the member scrolls the wheel. The keyboard and screen readers also scroll it, but this must not select a
  // value.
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new selection scrolls the wheel
  useLayoutEffect(() => {
    if (place.current !== chosen) turnTo(chosen);
  }, [chosen]);

  const onScroll = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (!scroller.current || !isTurning.current) return; // browsers send the last event late, even after the unmount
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
      snapToOffsets={items.map((_, at) => at * ROW)} // `snapToInterval` would round each row, and the errors add up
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
          // biome-ignore lint/suspicious/noArrayIndexKey: the same value can occur twice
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
  // Without `scrollPaddingBlock`, browsers would stop the wheel two rows away from the selected value.
  wheel: {flex: 1, height: HEIGHT, scrollPaddingBlock: EDGE} as object,
  rows: {paddingVertical: EDGE},
  // If the tick doesn't fit next to the text, it wraps to a second line, which is hidden.
  row: {
    height: ROW,
    minHeight: ROW,
    paddingVertical: (ROW - Typography.body18.lineHeight) / 2,
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    overflow: 'hidden',
    outlineOffset: -2, // the wheel would cut off an outer outline
  },
  text: {maxWidth: '100%'},
});
