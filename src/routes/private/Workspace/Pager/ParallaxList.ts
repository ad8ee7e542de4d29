import {createContext} from 'react';
import type {NativeScrollEvent, NativeSyntheticEvent} from 'react-native';

export interface ScrollablePage {
  scrollToOffset(place: {offset: number; animated: boolean}): void;
}

/** What the pager asks of the list that fills one of its pages. */
export interface ParallaxList {
  /** The list begins below the bars that are always there. */
  top: number;
  /** Above the first row, under the part of the header that scrolls away. */
  spacerHeight: number;
  onScroll(event: NativeSyntheticEvent<NativeScrollEvent>): void;
  /** Called with nothing when the list goes. */
  register(page: ScrollablePage | null): void;
}

export const ParallaxListContext = createContext<ParallaxList>({
  top: 0,
  spacerHeight: 0,
  onScroll: () => {},
  register: () => {},
});
