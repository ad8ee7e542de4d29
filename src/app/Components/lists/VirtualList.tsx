import {observer} from 'mobx-react-lite';
import {createContext, type ReactNode, use, useState} from 'react';
import {List} from '@/platform/list';
import type {ListProps, ListRow} from '@/platform/list/types';
import {createElementCache} from '@/src/app/Components/fields/createElementCache';

export interface VirtualListProps<Item> extends Omit<ListProps<Item>, 'data' | 'renderItem' | 'keyExtractor'> {
  data: readonly Item[] | undefined;
  /** May read anything: a row is drawn anew when what it reads has changed. */
  renderItem(row: ListRow<Item>): ReactNode;
  /** By default a row's `id`. */
  keyExtractor?(item: Item, index: number): string;
}

const RenderRow = createContext<(row: ListRow<never>) => ReactNode>(() => null);

const Row = observer((row: ListRow<unknown>) => {
  const [draw] = useState(createElementCache);
  return draw(use(RenderRow)(row as ListRow<never>));
});

const renderRow = ({item, index}: ListRow<unknown>) => <Row item={item} index={index} />;

const idOf = (item: unknown) => String((item as {id: unknown}).id);

const NOTHING: never[] = [];

/** The list for anything that can grow long. Only what shows is built, and only rows that have changed draw again. */
export const VirtualList = <Item,>({
  renderItem,
  data = NOTHING,
  keyExtractor = idOf,
  ...props
}: VirtualListProps<Item>) => (
  <RenderRow value={renderItem}>
    <List<Item> {...props} data={data} keyExtractor={keyExtractor} renderItem={renderRow} />
  </RenderRow>
);
