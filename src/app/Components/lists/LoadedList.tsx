import {type ListFrame, useListFrame} from './useListFrame';
import {VirtualList, type VirtualListProps} from './VirtualList';

/** A list that also shows when it is loading, empty or failed to load, and that loads further pages. */
export const LoadedList = <Item,>(props: ListFrame & VirtualListProps<Item>) => (
  <VirtualList<Item> {...useListFrame(props)} />
);
