import {FlashList, type FlashListProps, type FlashListRef, type RenderTarget} from '@shopify/flash-list';
import {observer} from 'mobx-react-lite';
import {createContext, type ReactNode, type Ref, use} from 'react';

interface Row<Item> {
  item: Item;
  index: number;
  target: RenderTarget;
}

export interface VirtualListProps<Item>
  extends Omit<FlashListProps<Item>, 'data' | 'renderItem' | 'keyExtractor' | 'extraData'> {
  ref?: Ref<FlashListRef<Item>>;
  data: readonly Item[] | undefined;
  /** May read anything: a row is drawn anew when what it reads has changed. */
  renderItem(row: Row<Item>): ReactNode;
  /** By default a row's `id`. */
  keyExtractor?(item: Item, index: number): string;
}

const RenderRow = createContext<(row: Row<never>) => ReactNode>(() => null);

const ListRow = observer((row: Row<unknown>) => use(RenderRow)(row as Row<never>));

const renderRow = ({item, index, target}: Row<unknown>) => <ListRow item={item} index={index} target={target} />;

/** Otherwise the list follows the row at its top: what is new stays out of sight above it. */
const STAYS = {disabled: true};

const idOf = (item: unknown) => String((item as {id: unknown}).id);

/** The list for anything that can grow long. Only what shows is built, and only rows that have changed draw again. */
export function VirtualList<Item>({renderItem, keyExtractor = idOf, ...props}: VirtualListProps<Item>) {
  return (
    <RenderRow value={renderItem}>
      <FlashList<Item>
        maintainVisibleContentPosition={STAYS}
        onEndReachedThreshold={2}
        {...props}
        keyExtractor={keyExtractor}
        renderItem={renderRow}
      />
    </RenderRow>
  );
}
