import type {ComponentType, Ref} from 'react';
import type {NativeScrollEvent, NativeSyntheticEvent, ScrollView, ScrollViewProps, ViewProps} from 'react-native';

/** Views follow it without being rendered again. */
export interface ScrollOffset {
  setValue(y: number): void;
}

/** Positions are in ascending order. Before the first and after the last one, the value stays the same. */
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

export interface LeadingList {
  onScroll(event: NativeSyntheticEvent<NativeScrollEvent>): void;
  renderScrollComponent?: ComponentType<ScrollViewProps>;
}
