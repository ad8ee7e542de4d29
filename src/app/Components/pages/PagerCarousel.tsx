import {Children, isValidElement, type ReactNode, useLayoutEffect, useRef} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {AnimatedView, animations} from '@/platform/animation';
import {useCover} from '@/platform/doubleTaps/covers';
import {focusHeading} from '@/platform/focusHeading';
import {inertProps} from '@/src/app/Components/pages/inertProps';

interface PagerCarouselProps {
  /** The place of the shown page among the children. */
  position: number;
  /** The pages are as high as the carousel, which has a height of its own. */
  isFilled?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const place = (translateX: number) => ({translateX});
const [left, shown, right] = [-SCREEN._WIDTH, 0, SCREEN._WIDTH].map(place);
animations.set('pageFromRight', {from: right, to: shown});
animations.set('pageFromLeft', {from: left, to: shown});
animations.set('pageToRight', {from: shown, to: right});
animations.set('pageToLeft', {from: shown, to: left});

/** One page at a time, as high as that page. Another position slides there. */
export function PagerCarousel({position, isFilled, style, children}: PagerCarouselProps) {
  const pages = Children.toArray(children);
  useCover(true, position);
  const last = useRef({shown: position, left: position});
  if (last.current.shown !== position) last.current = {shown: position, left: last.current.shown};
  const {left: leaving} = last.current;
  const goesOn = position > leaving;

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
              isShown ? isFilled && styles.filled : [styles.aside, isLeaving ? isFilled && styles.high : styles.hidden]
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
  aside: {position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none'},
  filled: {flex: 1},
  high: {bottom: 0},
  hidden: {height: 0, overflow: 'hidden'},
});
