import type {ComponentType, Ref} from 'react';
import type {NativeScrollEvent, NativeSyntheticEvent, ScrollView, ScrollViewProps, ViewProps} from 'react-native';

/** How far something is scrolled. Views follow it without being drawn anew. */
export interface ScrollOffset {
  setValue(y: number): void;
}

/** From places of the scroll, in rising order, to values. Before the first and after the last one nothing changes. */
export type Course = readonly [places: readonly number[], values: readonly number[]];

export interface FollowingViewProps extends ViewProps {
  offset: ScrollOffset;
  opacity?: Course;
  translateY?: Course;
  scale?: Course;
}

export interface LeadingScrollViewProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  offset: ScrollOffset;
}

/** What a list is given so that `offset` moves with it. */
export interface LeadingList {
  onScroll(event: NativeSyntheticEvent<NativeScrollEvent>): void;
  renderScrollComponent?: ComponentType<ScrollViewProps>;
}
