import {FlashList, type FlashListProps, type FlashListRef} from '@shopify/flash-list';
import {type ReactNode, type Ref, useEffect, useImperativeHandle, useRef} from 'react';
import {View} from 'react-native';
import type {ScrollablePage} from './Pager/ParallaxList';

export interface Section<Row> {
  title?: string;
  type?: string;
  data: readonly Row[];
}

interface Line<Row, Group> {
  key: string;
  section: Group;
  /** Nothing: the section's header. */
  item?: Row;
  index: number;
}

interface SectionedListProps<Row, Group extends Section<Row>>
  extends Omit<FlashListProps<Line<Row, Group>>, 'data' | 'renderItem' | 'keyExtractor'> {
  ref?: Ref<ScrollablePage>;
  sections: readonly Group[];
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

/** Sections under headers that stay at the top. Only what shows is built, and what shows stays when rows come above. */
export function SectionedList<Row, Group extends Section<Row>>({
  sections,
  keyExtractor,
  renderItem,
  renderSectionHeader,
  onView,
  ref,
  ...props
}: SectionedListProps<Row, Group>) {
  const lines = sections.flatMap((section, place): Line<Row, Group>[] => [
    {key: `section ${section.type ?? ''} ${section.title ?? place}`, section, index: -1},
    ...section.data.map((item, index) => ({key: keyExtractor(item, index), section, item, index})),
  ]);
  const list = useRef<FlashListRef<Line<Row, Group>>>(null);
  useImperativeHandle(ref, () => ({scrollToOffset: place => list.current?.scrollToOffset(place)}), []);
  // A row that takes the place of another one is not noticed otherwise.
  // biome-ignore lint/correctness/useExhaustiveDependencies: when rows have come or gone
  useEffect(() => list.current?.recomputeViewableItems(), [lines.length]);

  const headers = lines.flatMap(({index}, place) => (index < 0 ? place : []));

  return (
    <FlashList
      {...props}
      ref={list}
      data={lines}
      overrideProps={scroller}
      stickyHeaderIndices={headers}
      viewabilityConfig={VIEWED}
      onViewableItemsChanged={({viewableItems}) => onView?.(viewableItems.flatMap(({item}) => item.item ?? []))}
      keyExtractor={({key}) => key}
      getItemType={({index}) => (index < 0 ? 'header' : 'row')}
      renderItem={({item: {key, section, item, index}, target}) => (
        <View key={key} style={target === 'StickyHeader' && stuck}>
          {item === undefined ? renderSectionHeader({section}) : renderItem({item, index, section})}
        </View>
      )}
    />
  );
}
