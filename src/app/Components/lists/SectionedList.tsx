import type {ReactNode} from 'react';
import {VirtualList, type VirtualListProps} from './VirtualList';

export interface Section<Row> {
  title?: string;
  type?: string;
  data: readonly Row[];
}

interface Line<Row> {
  key: string;
  /** Of the section. */
  sectionIndex: number;
  /** Of the row in its section. -1: the section's header. */
  index: number;
  item?: Row;
}

export interface SectionedListProps<Row, Group extends Section<Row>>
  extends Omit<VirtualListProps<Line<Row>>, 'data' | 'renderItem' | 'keyExtractor' | 'isSticky' | 'onView'> {
  data: readonly Group[] | undefined;
  /** A row keeps its key wherever it moves: the list holds its place by it. */
  keyExtractor(item: Row, index: number): string;
  renderItem(row: {item: Row; index: number; section: Group}): ReactNode;
  renderSectionHeader(group: {section: Group}): ReactNode;
  /** Told of the rows that the member has on the screen for long enough to read them. */
  onView?(rows: Row[]): void;
}

const keyOf = ({key}: {key: string}) => key;
const isHeader = ({index}: {index: number}) => index < 0;

/** Sections under headers that stay at the top. Only what shows is built, and what shows stays when rows come above. */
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
