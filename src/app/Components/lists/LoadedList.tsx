import {type ListFrame, useListFrame} from './useListFrame';
import {VirtualList, type VirtualListProps} from './VirtualList';

/** A list together with its loading, its failure, its empty place and its further pages. */
export const LoadedList = <Item,>(props: ListFrame & VirtualListProps<Item>) => (
  <VirtualList<Item> {...useListFrame(props)} />
);
