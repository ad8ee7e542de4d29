import {createContext} from 'react';
import type {LeadingList} from '@/platform/scrollOffset/types';

export interface ScrollablePage {
  scrollToOffset(place: {offset: number; animated: boolean}): void;
}

/** What the pager asks of the list that fills one of its pages. */
export interface ParallaxList {
  /** The list begins below the bars that are always there. */
  top: number;
  /** Above the first row, under the part of the header that scrolls away. */
  spacerHeight: number;
  scroll: LeadingList;
  /** Called with nothing when the list goes. */
  register(page: ScrollablePage | null): void;
}

export const ParallaxListContext = createContext<ParallaxList>({
  top: 0,
  spacerHeight: 0,
  scroll: {onScroll: () => {}},
  register: () => {},
});
