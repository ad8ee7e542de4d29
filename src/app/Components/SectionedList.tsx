import type {FlashListRef} from '@shopify/flash-list';
import {type ReactNode, type Ref, useEffect, useImperativeHandle, useMemo, useRef, useState} from 'react';
import {View} from 'react-native';
import {useLatestCallback} from './useLatestCallback';
import {VirtualList, type VirtualListProps} from './VirtualList';

export interface Section<Row> {
  title?: string;
  type?: string;
  data: readonly Row[];
}

interface Line<Row> {
  key: string;
  /** Of the section. */
  place: number;
  /** Of the row in its section. -1: the section's header. */
  index: number;
  item?: Row;
}

/** A line that has stayed the same is the same object, so the list leaves it alone. */
function useLines<Row>(sections: readonly Section<Row>[], keyOf: (item: Row, index: number) => string) {
  const lines = sections.flatMap(({type = '', title, data}, place): Line<Row>[] => [
    {key: `section ${type} ${title ?? place}`, place, index: -1},
    ...data.map((item, index) => ({key: keyOf(item, index), place, index, item})),
  ]);
  const [held] = useState(() => ({lines, byKey: new Map<string, Line<Row>>()}));
  const steady = lines.map(line => {
    const before = held.byKey.get(line.key);
    const isSame = before?.item === line.item && before?.index === line.index && before.place === line.place;
    return isSame ? before : line;
  });
  if (steady.length !== held.lines.length || steady.some((line, place) => line !== held.lines[place])) {
    held.lines = steady;
    held.byKey = new Map(steady.map(line => [line.key, line]));
  }
  return held.lines;
}

export interface SectionedListProps<Row, Group extends Section<Row>>
  extends Omit<VirtualListProps<Line<Row>>, 'ref' | 'data' | 'renderItem' | 'keyExtractor'> {
  ref?: Ref<{scrollToOffset(place: {offset: number; animated: boolean}): void}>;
  data: readonly Group[] | undefined;
  /** A row keeps its key wherever it moves: the list holds its place by it. */
  keyExtractor(item: Row, index: number): string;
  renderItem(row: {item: Row; index: number; section: Group}): ReactNode;
  renderSectionHeader(group: {section: Group}): ReactNode;
  /** Told of the rows that the member has on the screen for long enough to read them. */
  onView?(rows: Row[]): void;
}

const VIEWED = {viewAreaCoveragePercentThreshold: 20, minimumViewTime: 500};

/** The list keeps its place itself. The browser, too, would move it for rows that turn out higher than expected. */
const scroller = {style: {overflowAnchor: 'none'}};

/** Where a header that stays ends within a pixel, the browser would draw a dark line. */
const stuck = {paddingBottom: 1};

const keyOf = ({key}: {key: string}) => key;
const typeOf = ({index}: {index: number}) => (index < 0 ? 'header' : 'row');

/** Sections under headers that stay at the top. Only what shows is built, and what shows stays when rows come above. */
export function SectionedList<Row, Group extends Section<Row>>({
  data: sections = [],
  keyExtractor,
  renderItem,
  renderSectionHeader,
  onView,
  ref,
  ...props
}: SectionedListProps<Row, Group>) {
  const lines = useLines(sections, keyExtractor);
  const list = useRef<FlashListRef<Line<Row>>>(null);
  useImperativeHandle(ref, () => ({scrollToOffset: place => list.current?.scrollToOffset(place)}), []);
  // A row that takes the place of another one is not noticed otherwise.
  // biome-ignore lint/correctness/useExhaustiveDependencies: when rows have come or gone
  useEffect(() => list.current?.recomputeViewableItems(), [lines.length]);

  const headers = useMemo(() => lines.flatMap(({index}, place) => (index < 0 ? place : [])), [lines]);
  const onViewableItemsChanged = useLatestCallback(({viewableItems}: {viewableItems: {item: Line<Row>}[]}) =>
    onView?.(viewableItems.flatMap(({item}) => item.item ?? [])),
  );

  return (
    <VirtualList
      maintainVisibleContentPosition={undefined}
      {...props}
      ref={list}
      data={lines}
      overrideProps={scroller}
      stickyHeaderIndices={headers}
      viewabilityConfig={VIEWED}
      onViewableItemsChanged={onViewableItemsChanged}
      keyExtractor={keyOf}
      getItemType={typeOf}
      renderItem={({item: {key, place, item, index}, target}) => (
        <View key={key} style={target === 'StickyHeader' && stuck}>
          {item === undefined
            ? renderSectionHeader({section: sections[place]})
            : renderItem({item, index, section: sections[place]})}
        </View>
      )}
    />
  );
}
