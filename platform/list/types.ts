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
 * For all lists that may grow long: only the rows near the screen are rendered. While the keyboard is open, members can
 * tap a row, and a drag closes the keyboard.
 */
export interface ListProps<Item> extends ScrollProps {
  ref?: Ref<ListHandle>;
  data: readonly Item[];
  /** A row must keep its key when it moves, because the list keeps its scroll position by the keys. */
  keyExtractor(item: Item, index: number): string;
  /** Must always be the same function: with another one, every row is rendered again. */
  renderItem(row: ListRow<Item>): ReactElement;
  /** A sticky row stays at the top until the next sticky row replaces it. */
  isSticky?(item: Item): boolean;
  ListHeaderComponent?: Part;
  ListFooterComponent?: Part;
  ListEmptyComponent?: Part;
  onEndReached?(): void;
  refreshing?: boolean;
  onRefresh?(): void;
  /** Called with the rows that have stayed on the screen for half a second. */
  onView?(items: Item[]): void;
  /** On phones: a scroll view to use instead of the list's own, for example to let other views follow the scroll. */
  renderScrollComponent?: ComponentType<ScrollViewProps>;
  style?: object;
}
