import {memo, type ReactNode, useRef, useState} from 'react';
import {type GestureResponderEvent, ScrollView, StyleSheet, View, type ViewStyle} from 'react-native';
import {useLatestCallback} from './useLatestCallback';

interface DragRow {
  isActive: boolean;
  /** Lets the row follow the finger from now on: for a handle that is touched, or a row that is pressed for long. */
  drag(): void;
}

interface DragListProps<Item> {
  data: readonly Item[];
  keyExtractor(item: Item): string;
  renderItem(item: Item, row: DragRow): ReactNode;
  /** A row was dropped at another place. It springs back unless `data` changes. */
  onDragEnd(from: number, to: number): void;
  contentContainerStyle?: ViewStyle;
  /** Stands in a row of another such list, which scrolls for both. */
  isInner?: boolean;
  /** Told when a row is lifted, and when it is dropped. */
  onLift?(isLifted: boolean): void;
  scrollEnabled?: boolean;
}

interface Lifted {
  from: number;
  /** How far the finger has come. */
  shift: number;
}

/** How near to its edge the list begins to scroll, and how far with each frame. */
const EDGE = 60;
const SCROLL_STEP = 6;

/** A short list whose rows can be dragged to another place. */
export function DragList<Item>({
  data,
  keyExtractor,
  renderItem,
  onDragEnd,
  contentContainerStyle,
  isInner = false,
  onLift,
  scrollEnabled = true,
}: DragListProps<Item>) {
  const [lifted, setLifted] = useState<Lifted>();
  const heights = useRef(new Map<string, number>()).current;
  const frame = useRef<View>(null);
  const scroller = useRef<ScrollView>(null);
  const finger = useRef({startY: 0, y: 0, scrollY: 0, startScrollY: 0, top: 0, bottom: 0, frame: 0}).current;
  const heightOf = (index: number) => heights.get(keyExtractor(data[index])) ?? 0;

  /** Where the lifted row would fall: past each neighbour whose middle it has reached. */
  const placeOf = ({from, shift}: Lifted) => {
    const step = Math.sign(shift);
    let to = from;
    let rest = Math.abs(shift);
    while (step && data[to + step] && rest > heightOf(to + step) / 2) {
      to += step;
      rest -= heightOf(to);
    }
    return to;
  };
  const shiftNow = () => finger.y - finger.startY + finger.scrollY - finger.startScrollY;
  const follow = () => {
    const shift = shiftNow();
    setLifted(current => current && {...current, shift});
  };
  const scrollAtEdge = () => {
    const step = finger.y < finger.top + EDGE ? -SCROLL_STEP : finger.y > finger.bottom - EDGE ? SCROLL_STEP : 0;
    if (step) scroller.current?.scrollTo({y: Math.max(0, finger.scrollY + step), animated: false});
    finger.frame = requestAnimationFrame(scrollAtEdge);
  };

  const lift = useLatestCallback((from: number) => {
    setLifted({from, shift: 0});
    onLift?.(true);
  });
  // From here the row follows, also when a busy phone lifts it only some moves later.
  const onDown = ({nativeEvent: {touches, pageY}}: GestureResponderEvent) => {
    if (touches && touches.length > 1) return;
    const y = touches?.[0]?.pageY ?? pageY;
    Object.assign(finger, {startY: y, y, startScrollY: finger.scrollY});
  };
  const onGrant = (event: GestureResponderEvent) => {
    onMove(event);
    frame.current?.measureInWindow((_x, top, _width, height) => {
      Object.assign(finger, {top, bottom: top + height});
      finger.frame = requestAnimationFrame(scrollAtEdge);
    });
  };
  const onMove = ({nativeEvent: {pageY}}: GestureResponderEvent) => {
    finger.y = pageY;
    follow();
  };
  const drop = () => {
    cancelAnimationFrame(finger.frame);
    if (!lifted) return;
    setLifted(undefined);
    onLift?.(false);
    const to = placeOf({...lifted, shift: shiftNow()});
    if (to !== lifted.from) onDragEnd(lifted.from, to);
  };

  const to = lifted && placeOf(lifted);
  const shiftOf = (index: number) => {
    if (!lifted || to === undefined) return 0;
    if (index === lifted.from) return lifted.shift;
    if (index > lifted.from && index <= to) return -heightOf(lifted.from);
    return index < lifted.from && index >= to ? heightOf(lifted.from) : 0;
  };

  const rows = (
    <View
      onMoveShouldSetResponderCapture={() => !!lifted}
      onResponderTerminationRequest={() => false}
      onResponderGrant={onGrant}
      onResponderMove={onMove}
      onResponderRelease={drop}
      onResponderTerminate={drop}
      onTouchStart={onDown}
      onTouchEnd={drop}
      {...({onMouseDown: onDown, onMouseUp: drop} as object)}
    >
      {data.map((item, index) => (
        <Row
          key={keyExtractor(item)}
          item={item}
          index={index}
          isActive={index === lifted?.from}
          isDragging={!!lifted}
          shift={shiftOf(index)}
          lift={lift}
          renderItem={renderItem as RowProps['renderItem']}
          onHeight={height => heights.set(keyExtractor(item), height)}
        />
      ))}
    </View>
  );
  if (isInner) return rows;
  return (
    <View ref={frame} style={styles.list}>
      <ScrollView
        ref={scroller}
        scrollEnabled={scrollEnabled && !lifted}
        scrollEventThrottle={16}
        onScroll={({nativeEvent}) => {
          finger.scrollY = nativeEvent.contentOffset.y;
          if (lifted) follow();
        }}
        contentContainerStyle={contentContainerStyle}
      >
        {rows}
      </ScrollView>
    </View>
  );
}

interface RowProps {
  item: unknown;
  index: number;
  isActive: boolean;
  isDragging: boolean;
  shift: number;
  lift(index: number): void;
  renderItem(item: unknown, row: DragRow): ReactNode;
  onHeight(height: number): void;
}

const Row = memo(
  ({item, index, isActive, isDragging, shift, lift, renderItem, onHeight}: RowProps) => (
    <View
      onLayout={({nativeEvent}) => onHeight(nativeEvent.layout.height)}
      style={[
        isDragging && !isActive && styles.givesWay,
        isActive && styles.lifted,
        {transform: [{translateY: shift}]},
      ]}
    >
      {renderItem(item, {isActive, drag: () => lift(index)})}
    </View>
  ),
  // Only what a drag changes: the functions do the same in every drawing.
  (before, after) =>
    before.item === after.item &&
    before.index === after.index &&
    before.isActive === after.isActive &&
    before.isDragging === after.isDragging &&
    before.shift === after.shift,
);

const styles = StyleSheet.create({
  list: {flex: 1},
  lifted: {zIndex: 1},
  givesWay: {transitionProperty: 'transform', transitionDuration: '150ms'} as object,
});
