import {FlashList, type FlashListRef} from '@shopify/flash-list';
import {Fragment, useEffect, useImperativeHandle, useMemo, useRef, useState} from 'react';
import type {ListProps} from './types';

const VIEWED = {viewAreaCoveragePercentThreshold: 20, minimumViewTime: 500};

/** What the member reads stays when rows come above; at the top they see the new ones. */
const PLACE = {autoscrollToTopThreshold: 10};

export function List<Item>({ref, data, isSticky, keyExtractor, renderItem, onView, ...props}: ListProps<Item>) {
  const list = useRef<FlashListRef<Item>>(null);
  useImperativeHandle(ref, () => ({scrollToOffset: place => list.current?.scrollToOffset(place)}), []);

  const tell = useRef(onView);
  tell.current = onView;
  const [onViewableItemsChanged] = useState(() => ({viewableItems}: {viewableItems: {item: Item}[]}) => {
    tell.current?.(viewableItems.map(({item}) => item));
  });
  // A row that takes the place of another one is not noticed otherwise. The package still counts rows that were in sight
  // and have gone, and fails when it looks for them: until it has laid out what is left, always in an emptied list, and
  // at the first touch unless that is told before.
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
  // Without the key a row would inherit what its view remembers of another one.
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
