/*
 * Keeps the lists of several pages in step with one header that collapses. All lists lead the same
 * scroll offset, while the last position of each page is remembered by index. On a tab change the
 * new page's position is worked out and stored before the parent is told, so a page that mounts
 * later can still pick it up in register.
 */
import {useMemo, useRef, useState} from 'react';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {createScrollOffset, leadWithList} from '@/platform/scrollOffset';
import {alignedOffset} from './alignedOffset';
import {collapseDistance, collapsedHeight} from './headerHeights';
import type {ParallaxList, ScrollablePage} from './ParallaxList';

interface ShownPages {
  count: number;
  selected: number;
  onSegmentChange(index: number): void;
  onScroll(y: number): void;
}

/** When the member opens another page, aligns that page with the header. */
export function useScrollableContainer({count, selected, onSegmentChange, onScroll}: ShownPages) {
  const {top: statusBarHeight} = useSafeAreaInsets();
  // With a status bar of 20 the collapsed header is 104 high, and the distance is 248 - 104 = 144.
  const distance = collapseDistance(statusBarHeight);
  const [offset] = useState(createScrollOffset);
  const places = useRef<number[]>([]);
  const pages = useRef<(ScrollablePage | null)[]>([]);
  // The refs let the memoized lists below see the current page and callback without being built
  // anew on each render.
  const shown = useRef(selected);
  shown.current = selected;
  const tell = useRef(onScroll);
  tell.current = onScroll;

  const lists = useMemo(
    () =>
      Array.from(
        {length: count},
        (_, index): ParallaxList => ({
          top: collapsedHeight(statusBarHeight),
          spacerHeight: distance,
          scroll: leadWithList(offset, y => {
            places.current[index] = y;
            if (index === shown.current) tell.current(y);
          }),
          register(page) {
            pages.current[index] = page;
            const place = places.current[index];
            // A position of 0 or none needs no scrolling, as a new list starts at the top.
            if (place) page?.scrollToOffset({offset: place, animated: false});
          },
        }),
      ),
    [count, statusBarHeight, distance, offset],
  );

  const handleSelectSegment = (index: number) => {
    if (index === selected) return;
    const {[selected]: left = 0, [index]: own = 0} = places.current;
    // With a distance of 144, leaving at 60 gives 60; leaving at 500 for a page never scrolled
    // gives 144.
    const place = alignedOffset(left, own, distance);
    places.current[index] = place;
    if (place !== own) pages.current[index]?.scrollToOffset({offset: place, animated: false});
    onSegmentChange(index);
  };

  return {offset, distance, lists, handleSelectSegment};
}
