import {createContext} from 'react';
import type {LeadingList} from '@/platform/scrollOffset/types';

export interface ScrollablePage {
  scrollToOffset(place: {offset: number; animated: boolean}): void;
}

/** What the pager provides to the list in each of its pages. */
export interface ParallaxList {
  /** The position of the list, below the bars that are always visible. */
  top: number;
  /** The space above the first row, for the part of the header that scrolls away. */
  spacerHeight: number;
  scroll: LeadingList;
  /** Called with null when the list unmounts. */
  register(page: ScrollablePage | null): void;
}

export const ParallaxListContext = createContext<ParallaxList>({
  top: 0,
  spacerHeight: 0,
  scroll: {onScroll: () => {}},
  register: () => {},
});
