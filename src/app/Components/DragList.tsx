import {memo, type ReactNode, useRef, useState} from 'react';
import {type GestureResponderEvent, ScrollView, StyleSheet, View, type ViewStyle} from 'react-native';
import {HOLDS_FINGER} from '@/platform/HOLDS_FINGER';
import {useLatestCallback} from './useLatestCallback';

interface DragRow {
  isActive: boolean;
  /** Lets the row follow the finger from now on: for a handle's `onResponderGrant`, or a row that is pressed for long. */
  drag(): boolean;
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
  /** Where it would fall. */
  to: number;
}

/** Moves the lifted row as far as the finger has come. */
type Follow = (shift: number) => void;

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
  const moveRow = useRef<Follow>(undefined);
  const heightOf = (index: number) => heights.get(keyExtractor(data[index])) ?? 0;

  /** A row falls past each neighbour whose middle it has reached. */
  const placeOf = (from: number, shift: number) => {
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
    if (!lifted) return;
    const {from} = lifted;
    const shift = shiftNow();
    moveRow.current?.(shift);
    const to = placeOf(from, shift);
    if (to !== lifted.to) setLifted({from, to});
  };
  const scrollAtEdge = () => {
    const step = finger.y < finger.top + EDGE ? -SCROLL_STEP : finger.y > finger.bottom - EDGE ? SCROLL_STEP : 0;
    const y = Math.max(0, finger.scrollY + step);
    if (y !== finger.scrollY) scroller.current?.scrollTo({y, animated: false});
    finger.frame = requestAnimationFrame(scrollAtEdge);
  };

  const lift = useLatestCallback((from: number, move: Follow) => {
    moveRow.current = move;
    move(0);
    setLifted({from, to: from});
    onLift?.(true);
    return HOLDS_FINGER;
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
    return HOLDS_FINGER;
  };
  const onMove = ({nativeEvent: {pageY}}: GestureResponderEvent) => {
    finger.y = pageY;
    follow();
  };
  const drop = () => {
    cancelAnimationFrame(finger.frame);
    // A phone tells twice, in one go, that the finger has left.
    if (!lifted || !moveRow.current) return;
    moveRow.current = undefined;
    setLifted(undefined);
    onLift?.(false);
    const to = placeOf(lifted.from, shiftNow());
    if (to !== lifted.from) onDragEnd(lifted.from, to);
  };

  /** How far a row makes way for the lifted one. */
  const wayOf = (index: number) => {
    if (!lifted) return 0;
    const {from, to} = lifted;
    if (index > from && index <= to) return -heightOf(from);
    return index < from && index >= to ? heightOf(from) : 0;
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
          way={wayOf(index)}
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
          follow();
        }}
        contentContainerStyle={contentContainerStyle}
      >
        {rows}
      </ScrollView>
    </View>
  );
}

interface ContentProps {
  item: unknown;
  index: number;
  isActive: boolean;
  renderItem(item: unknown, row: DragRow): ReactNode;
}

interface RowProps extends ContentProps {
  isDragging: boolean;
  way: number;
  lift(index: number, move: Follow): boolean;
  onHeight(height: number): void;
}

/** While it is lifted, a move of the finger draws nothing but its frame anew. */
function Row({isDragging, way, lift, onHeight, ...content}: RowProps) {
  const [shift, setShift] = useState(0);
  const {index, isActive} = content;
  return (
    <View
      onLayout={({nativeEvent}) => onHeight(nativeEvent.layout.height)}
      style={[
        isDragging && !isActive && styles.givesWay,
        isActive && styles.lifted,
        {transform: [{translateY: isActive ? shift : way}]},
      ]}
    >
      <Content {...content} drag={() => lift(index, setShift)} />
    </View>
  );
}

const Content = memo(
  ({item, isActive, drag, renderItem}: ContentProps & {drag(): boolean}) => renderItem(item, {isActive, drag}),
  // The functions do the same in every drawing.
  (before, after) => before.item === after.item && before.index === after.index && before.isActive === after.isActive,
);

const styles = StyleSheet.create({
  list: {flex: 1},
  lifted: {zIndex: 1},
  givesWay: {transitionProperty: 'transform', transitionDuration: '150ms'} as object,
});
