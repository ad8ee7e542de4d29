/*
 * Moves views along with the scroll by writing to their DOM styles. Scroll handlers call
 * `setValue` on the shared offset, which runs the callback of each mounted `FollowingView`. Each
 * callback computes its values from the current `y`.
 */
import {useLayoutEffect, useRef} from 'react';
import {ScrollView, View} from 'react-native';
import type {Course, FollowingViewProps, LeadingList, LeadingScrollViewProps, ScrollOffset} from './types';
import {valueAt} from './valueAt';

class Offset implements ScrollOffset {
  readonly followers = new Set<() => void>();
  y = 0;

  setValue(y: number) {
    // An unchanged position, as in a purely horizontal scroll, wakes no follower.
    if (y === this.y) return;
    this.y = y;
    for (const follow of this.followers) follow();
  }
}

export const createScrollOffset = (): ScrollOffset => new Offset();

/**
 * Sets the element's styles without React, and only when a value has changed. So a header that has collapsed needs no
 * more work during the scroll.
 */
export function FollowingView({offset, opacity, translateY, scale, ...props}: FollowingViewProps) {
  const view = useRef<View>(null);

  // Without a dependency list this runs after each render, so the callback uses the latest
  // courses. The cleanup removes the previous callback first.
  useLayoutEffect(() => {
    const source = offset as Offset;
    const {style} = view.current as unknown as HTMLElement;
    // Starts empty in each run, so the first `follow` writes the styles again even if React has
    // just replaced them.
    const written: Record<string, string> = {};
    const write = (name: 'opacity' | 'transform', value: string) => {
      if (written[name] === value) return;
      written[name] = value;
      style[name] = value;
    };
    const at = (course: Course) => valueAt(course, source.y);
    const follow = () => {
      if (opacity) write('opacity', String(at(opacity)));
      const steps = [translateY && `translateY(${at(translateY)}px)`, scale && `scale(${at(scale)})`];
      if (translateY || scale) write('transform', steps.filter(Boolean).join(' '));
    };
    // Sets the styles before the browser paints, so the view doesn't first appear in the wrong
    // place.
    follow();
    source.followers.add(follow);
    return () => void source.followers.delete(follow);
  });

  return <View {...props} ref={view} />;
}

export const LeadingScrollView = ({offset, onScroll, ...props}: LeadingScrollViewProps) => (
  <ScrollView
    scrollEventThrottle={1}
    {...props}
    onScroll={event => {
      // Followers have their new styles before the caller's `onScroll` runs.
      offset.setValue(event.nativeEvent.contentOffset.y);
      onScroll?.(event);
    }}
  />
);

export const leadWithList = (offset: ScrollOffset, listener: (y: number) => void): LeadingList => ({
  onScroll({nativeEvent}) {
    const {y} = nativeEvent.contentOffset;
    offset.setValue(y);
    listener(y);
  },
});
