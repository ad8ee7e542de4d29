import {FlashList, type FlashListRef} from '@shopify/flash-list';
import {Fragment, useEffect, useImperativeHandle, useMemo, useRef, useState} from 'react';
import type {ListProps} from './types';

const VIEWED = {viewAreaCoveragePercentThreshold: 20, minimumViewTime: 500};

/**
 * When rows are added above, the rows on the screen stay where they are. Only at the top of the list, the new rows come
 * into view.
 */
const PLACE = {autoscrollToTopThreshold: 10};

export function List<Item>({ref, data, isSticky, keyExtractor, renderItem, onView, ...props}: ListProps<Item>) {
  const list = useRef<FlashListRef<Item>>(null);
  useImperativeHandle(ref, () => ({scrollToOffset: place => list.current?.scrollToOffset(place)}), []);

  const tell = useRef(onView);
  tell.current = onView;
  const [onViewableItemsChanged] = useState(() => ({viewableItems}: {viewableItems: {item: Item}[]}) => {
    tell.current?.(viewableItems.map(({item}) => item));
  });
  // The package doesn't notice when one row replaces another, so the visible rows are computed again. This must not
  // happen too early: the package still remembers removed rows, and fails when it looks them up before it has laid out
  // the remaining ones. In an empty list it always fails. It also fails at the first touch, unless `recordInteraction`
  // was called before.
  useEffect(() => {
    if (!data.length) return;
    const timer = setTimeout(() => list.current?.recomputeViewableItems());
    return () => clearTimeout(timer);
  }, [data.length]);
  useEffect(() => list.current?.recordInteraction(), []);

  const stickyHeaderIndices = useMemo(
    () => isSticky && data.flatMap((item, index) => (isSticky(item) ? index : [])),
    [data, isSticky],
  );
  // The package reuses the views of other rows. Without the key, a row would keep the state of the row that was there
  // before.
  const renderRow = useMemo(
    () =>
      ({item, index}: {item: Item; index: number}) => (
        <Fragment key={keyExtractor(item, index)}>{renderItem({item, index})}</Fragment>
      ),
    [keyExtractor, renderItem],
  );

  return (
    <FlashList
      {...props}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      ref={list}
      data={data}
      keyExtractor={keyExtractor}
      renderItem={renderRow}
      getItemType={item => (isSticky?.(item) ? 'sticky' : 'row')}
      stickyHeaderIndices={stickyHeaderIndices}
      maintainVisibleContentPosition={PLACE}
      onEndReachedThreshold={2}
      viewabilityConfig={VIEWED}
      onViewableItemsChanged={onViewableItemsChanged}
    />
  );
}
