import {memo, type ReactNode, useRef, useState} from 'react';
import {ScrollView, StyleSheet, View, type ViewStyle} from 'react-native';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {type MoveRow, useDraggedRow} from './useDraggedRow';

export interface DragRow {
  index: number;
  count: number;
  isActive: boolean;
  /** Use it as the `onResponderGrant` of a handle, or after a long press on the row. */
  drag(): boolean;
  /** Moves the row up by one position with -1, or down with 1. */
  step(by: -1 | 1): void;
}

interface DragListProps<Item> {
  data: readonly Item[];
  keyExtractor(item: Item): string;
  renderItem(item: Item, row: DragRow): ReactNode;
  /** Called when a row was dropped at another position. The row moves back if `data` doesn't change. */
  onDragEnd(from: number, to: number): void;
  contentContainerStyle?: ViewStyle;
  /** This list is inside a row of another `DragList`, which scrolls for both. */
  isInner?: boolean;
  /** Called when the member starts to drag a row, and when they drop it. */
  onLift?(isLifted: boolean): void;
  scrollEnabled?: boolean;
}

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
  const heightByKey = useRef(new Map<string, number>());
  const {lifted, lift, frame, scroller, onScroll, touchProps} = useDraggedRow({
    heights: () => data.map(item => heightByKey.current.get(keyExtractor(item)) ?? 0),
    onLift,
    onDragEnd,
  });

  const step = useLatestCallback((from: number, by: -1 | 1) => {
    if (data[from + by]) onDragEnd(from, from + by);
  });

  /** How far a row moves to make room for the dragged row. */
  const offsetOf = (index: number) => {
    if (!lifted) return 0;
    const {from, to, height} = lifted;
    if (index > from && index <= to) return -height;
    return index < from && index >= to ? height : 0;
  };

  const rows = (
    <View {...touchProps}>
      {data.map((item, index) => (
        <Row
          key={keyExtractor(item)}
          item={item}
          index={index}
          count={data.length}
          isActive={index === lifted?.from}
          isDragging={!!lifted}
          offset={offsetOf(index)}
          lift={lift}
          step={step}
          renderItem={renderItem as RowProps['renderItem']}
          onHeight={height => heightByKey.current.set(keyExtractor(item), height)}
        />
      ))}
    </View>
  );
  if (isInner) return rows;
  return (
    <View ref={frame} style={styles.list}>
      <ScrollView
        ref={scroller}
        keyboardShouldPersistTaps="handled"
        scrollEnabled={scrollEnabled && !lifted}
        scrollEventThrottle={16}
        onScroll={onScroll}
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
  count: number;
  isActive: boolean;
  step(from: number, by: -1 | 1): void;
  renderItem(item: unknown, row: DragRow): ReactNode;
}

interface RowProps extends ContentProps {
  isDragging: boolean;
  offset: number;
  lift(index: number, move: MoveRow): boolean;
  onHeight(height: number): void;
}

/** While the member drags the row, only its position renders again, not its content. */
function Row({isDragging, offset, lift, onHeight, ...content}: RowProps) {
  const [shift, setShift] = useState(0);
  const {index, isActive} = content;
  return (
    <View
      onLayout={({nativeEvent}) => onHeight(nativeEvent.layout.height)}
      style={[
        isDragging && !isActive && styles.givesWay,
        isActive && styles.lifted,
        {transform: [{translateY: isActive ? shift : offset}]},
      ]}
    >
      <Content {...content} drag={() => lift(index, setShift)} />
    </View>
  );
}

const Content = memo(
  ({item, index, step, renderItem, ...row}: ContentProps & {drag(): boolean}) =>
    renderItem(item, {...row, index, step: by => step(index, by)}),
  // The functions aren't compared, because they always do the same.
  (before, after) =>
    before.item === after.item &&
    before.index === after.index &&
    before.count === after.count &&
    before.isActive === after.isActive,
);

const styles = StyleSheet.create({
  list: {flex: 1},
  lifted: {zIndex: 1},
  givesWay: {transitionProperty: 'transform', transitionDuration: '150ms'} as object,
});
