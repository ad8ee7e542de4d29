import {observer} from 'mobx-react-lite';
import {createContext, type ReactNode, use, useState} from 'react';
import {List} from '@/platform/list';
import type {ListProps, ListRow} from '@/platform/list/types';
import {createElementCache} from '@/src/app/Components/fields/createElementCache';

export interface VirtualListProps<Item> extends Omit<ListProps<Item>, 'data' | 'renderItem' | 'keyExtractor'> {
  data: readonly Item[] | undefined;
  /** Can read the stores: the row renders again when the data that it has read changes. */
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

/** The list for content that can get long. Only visible rows are rendered, and only changed rows render again. */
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
