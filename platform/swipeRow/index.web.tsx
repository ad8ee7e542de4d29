/*
 * Builds a swipe from native scrolling: the scroll position alone decides whether the row is open.
 * Closing by the ref, by a tap or by the finger therefore ends in the same scroll listener, which
 * reports the change.
 */
import {useEffect, useImperativeHandle, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import type {SwipeRowProps} from './types';

/** The row scrolls sideways and uncovers the action behind it. So the browser itself makes it follow the finger. */
export function SwipeRow({ref, action, actionWidth, onOpenChange, children}: SwipeRowProps) {
  const scroller = useRef<View>(null);
  const tell = useRef(onOpenChange);
  // The listeners are added once, so they reach the newest callback through this ref.
  tell.current = onOpenChange;

  const scrollTo = (left: number) =>
    (scroller.current as unknown as HTMLElement | null)?.scrollTo({left, behavior: 'smooth'});
  useImperativeHandle(ref, () => ({close: () => scrollTo(0)}));

  useEffect(() => {
    const element = scroller.current as unknown as HTMLElement;
    let isOpen = false;
    const onScroll = () => {
      // Scroll events come in quick succession, but only leaving or reaching 0 counts. Positions
      // 0, 3, 80 report true once, at 3.
      if (isOpen === element.scrollLeft > 0) return;
      isOpen = !isOpen;
      tell.current(isOpen);
    };
    /** A tap on an open row closes it, and does nothing else. */
    const onClick = (event: Event) => {
      if (!isOpen) return;
      event.stopPropagation();
      element.scrollTo({left: 0, behavior: 'smooth'});
    };
    element.addEventListener('scroll', onScroll, {passive: true});
    // The capture phase comes before the click handlers inside the row, so stopping the event
    // there keeps them from running.
    element.addEventListener('click', onClick, {capture: true});
    return () => {
      element.removeEventListener('scroll', onScroll);
      element.removeEventListener('click', onClick, {capture: true});
    };
  }, []);

  // Focus, for example by the Tab key, also uncovers the action, which would otherwise stay behind
  // the content.
  return (
    <View>
      <View ref={scroller} style={styles.scroller}>
        <View style={styles.content}>{children}</View>
        <View style={[styles.gap, {width: actionWidth}]} />
      </View>
      <View onFocus={() => scrollTo(actionWidth)} style={[styles.action, {width: actionWidth}]}>
        {action}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  action: {position: 'absolute', top: 0, right: 0, bottom: 0, flexDirection: 'row', zIndex: -1},
  scroller: {
    flexDirection: 'row',
    overflowX: 'auto',
    overflowY: 'hidden',
    scrollbarWidth: 'none',
    scrollSnapType: 'x mandatory',
    overscrollBehaviorX: 'contain',
    pointerEvents: 'none', // lets taps next to the content reach the action
  } as object,
  content: {flexShrink: 0, width: '100%', scrollSnapAlign: 'start', pointerEvents: 'auto'} as object,
  gap: {flexShrink: 0, scrollSnapAlign: 'end'} as object,
});
