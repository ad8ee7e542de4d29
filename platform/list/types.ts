import type {ComponentType, ReactElement, Ref} from 'react';
import type {ScrollViewProps} from 'react-native';

export interface ListHandle {
  scrollToOffset(place: {offset: number; animated: boolean}): void;
}

export interface ListRow<Item> {
  item: Item;
  index: number;
}

type Part = ReactElement | ComponentType | null;

type ScrollProps = Pick<
  ScrollViewProps,
  | 'accessibilityLabel'
  | 'accessibilityRole'
  | 'contentContainerStyle'
  | 'onMomentumScrollBegin'
  | 'onMomentumScrollEnd'
  | 'onScroll'
  | 'showsVerticalScrollIndicator'
  | 'testID'
>;

/**
 * What can grow long is a list of this kind: only the rows around the screen are built. A row can be tapped while a
 * field has the keyboard; a drag puts it away.
 */
export interface ListProps<Item> extends ScrollProps {
  ref?: Ref<ListHandle>;
  data: readonly Item[];
  /** A row keeps its key wherever it moves: the list holds its place by it. */
  keyExtractor(item: Item, index: number): string;
  /** Always the same function: another one would draw every row anew. */
  renderItem(row: ListRow<Item>): ReactElement;
  /** Such a row stays at the top until the next one of its kind comes. */
  isSticky?(item: Item): boolean;
  ListHeaderComponent?: Part;
  ListFooterComponent?: Part;
  ListEmptyComponent?: Part;
  onEndReached?(): void;
  refreshing?: boolean;
  onRefresh?(): void;
  /** Told of the rows that have stayed on the screen for half a second. */
  onView?(items: Item[]): void;
  /** On the phone: what the list scrolls in, when something else has to follow it. */
  renderScrollComponent?: ComponentType<ScrollViewProps>;
  style?: object;
}
