import type {ReactNode} from 'react';
import {VirtualList, type VirtualListProps} from './VirtualList';

export interface Section<Row> {
  title?: string;
  type?: string;
  data: readonly Row[];
}

interface Line<Row> {
  key: string;
  sectionIndex: number;
  /** The index of the row in its section, or -1 for the header of the section. */
  index: number;
  item?: Row;
}

export interface SectionedListProps<Row, Group extends Section<Row>>
  extends Omit<VirtualListProps<Line<Row>>, 'data' | 'renderItem' | 'keyExtractor' | 'isSticky' | 'onView'> {
  data: readonly Group[] | undefined;
  /** A row must keep its key when it moves. The list uses the keys to keep its scroll position. */
  keyExtractor(item: Row, index: number): string;
  renderItem(row: {item: Row; index: number; section: Group}): ReactNode;
  renderSectionHeader(group: {section: Group}): ReactNode;
  /** Called with the rows that were on the screen long enough for the member to read them. */
  onView?(rows: Row[]): void;
}

const keyOf = ({key}: {key: string}) => key;
const isHeader = ({index}: {index: number}) => index < 0;

/** The headers stay at the top. Only visible rows are rendered, and they stay in place when rows are added above. */
export function SectionedList<Row, Group extends Section<Row>>({
  data: sections = [],
  keyExtractor,
  renderItem,
  renderSectionHeader,
  onView,
  ...props
}: SectionedListProps<Row, Group>) {
  const lines = sections.flatMap(({type = '', title, data}, sectionIndex): Line<Row>[] => [
    {key: `section ${type} ${title ?? sectionIndex}`, sectionIndex, index: -1},
    ...data.map((item, index) => ({key: keyExtractor(item, index), sectionIndex, index, item})),
  ]);

  return (
    <VirtualList<Line<Row>>
      {...props}
      data={lines}
      keyExtractor={keyOf}
      isSticky={isHeader}
      onView={seen => onView?.(seen.flatMap(({item}) => item ?? []))}
      renderItem={({item: {sectionIndex, item, index}}) =>
        item === undefined
          ? renderSectionHeader({section: sections[sectionIndex]})
          : renderItem({item, index, section: sections[sectionIndex]})
      }
    />
  );
}
