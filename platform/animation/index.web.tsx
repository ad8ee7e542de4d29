/*
 * Plays named animations through the element's own `animate` method. `useAnimation` separates the
 * animation props from the view's other props and returns a ref; after the element is mounted, a
 * layout effect turns the frames into keyframes and starts a player. Finite animations that aren't
 * decorations are announced through the player's `finished` promise.
 */
import {useLayoutEffect, useRef} from 'react';
import {Text, View} from 'react-native';
import {announce} from './afterAnimations';
import {animations} from './animations';
import {isMotionReduced} from './isMotionReduced';
import {timingOf} from './timing';
import type * as Types from './types';

export {afterAnimations} from './afterAnimations';
export {animations} from './animations';

export const AnimatedView: Types.AnimatedView = props => {
  const [rest, ref] = useAnimation<View, typeof props>(props);
  return <View {...rest} ref={ref} />;
};

export const AnimatedText: Types.AnimatedText = props => {
  const [rest, ref] = useAnimation<Text, typeof props>(props);
  return <Text {...rest} ref={ref} />;
};

/** Uses the browser's Web Animations, which stay smooth while scripts are busy. */
function useAnimation<Element, Props extends Types.AnimationProps>(props: Props) {
  const {animation, duration, delay, easing, iterationCount = 1, isAlternating, isDecoration, ...rest} = props;
  const ref = useRef<Element>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the animation starts again only when its name changes
  useLayoutEffect(() => {
    const element = ref.current as HTMLElement | null;
    const definition = animations.get(animation ?? '');
    if (!element || !definition) return;

    const timing = timingOf({animation, duration, easing});
    const isEndless = iterationCount === 'infinite';
    // `fill: 'both'` shows the first frame during the delay and keeps the last one afterwards, so
    // a view that has faded out stays invisible.
    const player = element.animate(keyframesOf(definition), {
      duration: timing.duration,
      delay,
      easing: `cubic-bezier(${timing.easing})`,
      iterations: isEndless ? Number.POSITIVE_INFINITY : iterationCount,
      direction: isAlternating ? 'alternate' : 'normal',
      fill: 'both',
    });
    // A finite player isn't cancelled here: that would remove its filled last frame, and a
    // following animation without `from` would start from the unanimated look.
    if (isEndless) return () => player.cancel();
    if (!isDecoration) announce(player.finished);
  }, [animation]);

  return [rest, ref] as const;
}

function keyframesOf({from, to, ...between}: Types.Animation): Keyframe[] {
  const keyframeOf = isMotionReduced() ? fade : move;
  return [
    ...(from ? [{...keyframeOf(from), offset: 0}] : []),
    ...Object.entries(between).map(([share, frame]) => ({...keyframeOf(frame), offset: Number(share)})),
    {...keyframeOf(to), offset: 1},
  ];
}

const move = ({opacity, translateX = 0, translateY = 0, scale = 1, rotate = 0}: Types.Frame): Keyframe => ({
  ...(opacity === undefined ? {} : {opacity}),
  transform: `translate(${translateX}px, ${translateY}px) rotate(${rotate}deg) scale(${scale})`,
});

/**
 * With less motion, a shifted frame counts as invisible unless it has its own opacity.
 * `slideInDown` goes from -100 to 0, so it becomes a fade from 0 to 1.
 */
const fade = ({opacity, translateX, translateY}: Types.Frame): Keyframe => ({
  opacity: opacity ?? (translateX || translateY ? 0 : 1),
});
