import {Children, isValidElement, type ReactNode, useLayoutEffect, useRef} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {AnimatedView, animations} from '@/platform/animation';
import type {Animation} from '@/platform/animation/types';
import {windowSize} from '@/platform/device';
import {useCover} from '@/platform/doubleTaps/covers';
import {focusHeading} from '@/platform/focusHeading';
import {inertProps} from '@/src/app/Components/pages/inertProps';

interface PagerCarouselProps {
  /** The index of the shown page among the children. */
  position: number;
  /** The carousel has its own height, and the pages fill it. */
  isFilled?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Reads the width when a slide begins, because the window may have changed since the app started. */
const slide = (side: -1 | 1): Animation => ({
  from: {
    get translateX() {
      return side * windowSize().width;
    },
  },
  to: {translateX: 0},
});
// A leaving page is positioned outside the frame, and its animation starts with an offset that puts it inside. So
// `pageToLeft` equals `pageFromRight`. It still needs its own name, as an animation only starts when the name changes.
animations.set('pageFromRight', slide(1));
animations.set('pageFromLeft', slide(-1));
animations.set('pageToRight', slide(-1));
animations.set('pageToLeft', slide(1));

/** Shows one page at a time, and is as high as this page. When `position` changes, the new page slides in. */
export function PagerCarousel({position, isFilled, style, children}: PagerCarouselProps) {
  const pages = Children.toArray(children);
  useCover(true, position);
  const last = useRef({shown: position, left: position});
  if (last.current.shown !== position) last.current = {shown: position, left: last.current.shown};
  const {left: leaving} = last.current;
  const goesOn = position > leaving;
  const beside = goesOn ? styles.onLeft : styles.onRight;

  const frame = useRef<View>(null);
  useLayoutEffect(() => {
    if (leaving !== position) focusHeading(frame.current, isFilled);
  }, [leaving, position, isFilled]);

  return (
    <View ref={frame} style={[styles.frame, style]}>
      {pages.map((page, index) => {
        const isShown = index === position;
        const isLeaving = index === leaving && !isShown;
        const arrival = goesOn ? 'pageFromRight' : 'pageFromLeft';
        const departure = goesOn ? 'pageToLeft' : 'pageToRight';
        return (
          <AnimatedView
            key={isValidElement(page) ? page.key : index}
            animation={isLeaving ? departure : isShown && leaving !== position ? arrival : undefined}
            duration={300}
            {...(!isShown && inertProps)}
            style={
              isShown
                ? isFilled && styles.filled
                : [styles.aside, beside, isLeaving ? isFilled && styles.high : styles.hidden]
            }
          >
            {page}
          </AnimatedView>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {overflow: 'hidden'},
  aside: {position: 'absolute', top: 0, pointerEvents: 'none'},
  onLeft: {left: '-100%', right: '100%'},
  onRight: {left: '100%', right: '-100%'},
  filled: {flex: 1},
  high: {bottom: 0},
  hidden: {height: 0, overflow: 'hidden'},
});
