/*
 * Plays named animations by moving one `Animated.Value` between 0 and 1 and interpolating styles
 * from it. `useAnimation` takes the animation props out, looks up the frames, runs the player in a
 * layout effect and returns the other props with the moving style, which both components put after
 * the caller's own. A finite animation that isn't a decoration is announced, so that
 * `afterAnimations` waits for it.
 */
import {useLayoutEffect, useRef} from 'react';
import {Animated, Easing} from 'react-native';
import {announce} from './afterAnimations';
import {animations} from './animations';
import {isMotionReduced} from './isMotionReduced';
import {timingOf} from './timing';
import type * as Types from './types';

export {afterAnimations} from './afterAnimations';
export {animations} from './animations';

export const AnimatedView: Types.AnimatedView = props => {
  const [{style, ...rest}, movement] = useAnimation(props);
  return <Animated.View {...rest} style={[style, movement]} />;
};

export const AnimatedText: Types.AnimatedText = props => {
  const [{style, ...rest}, movement] = useAnimation(props);
  return <Animated.Text {...rest} style={[style, movement]} />;
};

/**
 * Fills in what a frame leaves out, and is the first frame when there is no `from`: `fadeOut` runs
 * from opacity 1 to 0.
 */
const REST: Required<Types.Frame> = {opacity: 1, translateX: 0, translateY: 0, scale: 1, rotate: 0};

function useAnimation<Props extends Types.AnimationProps>(props: Props) {
  const {animation, duration, delay = 0, easing, iterationCount = 1, isAlternating, isDecoration, ...rest} = props;
  const time = useRef(new Animated.Value(0)).current;
  const definition = animations.get(animation ?? '');

  // biome-ignore lint/correctness/useExhaustiveDependencies: the animation starts again only when its name changes
  useLayoutEffect(() => {
    if (!definition) return;
    const timing = timingOf({animation, duration, easing});
    const curve = Easing.bezier(...timing.easing);
    const go = (toValue: number) =>
      Animated.timing(time, {toValue, duration: timing.duration, easing: curve, useNativeDriver: true});
    const waited = (movement: Animated.CompositeAnimation) =>
      delay ? Animated.sequence([Animated.delay(delay), movement]) : movement;

    // The value outlives a change of name. Without the reset, the next animation would begin where
    // the last one ended.
    time.setValue(0);
    const once = isAlternating ? Animated.sequence([go(1), go(0)]) : go(1);
    if (iterationCount === 'infinite') {
      const player = Animated.loop(once);
      player.start();
      return () => player.stop();
    }
    const player = waited(iterationCount > 1 ? Animated.loop(once, {iterations: iterationCount}) : once);
    const end = new Promise<void>(resolve => player.start(() => resolve()));
    if (!isDecoration) announce(end);
    return () => player.stop();
  }, [animation]);

  return [rest, definition && styleAt(time, definition)] as const;
}

function styleAt(time: Animated.Value, {from = REST, to, ...between}: Types.Animation) {
  // A frame with the key 0.5 gives the range [0, 0.5, 1], with `frames` in the same order. Keys
  // such as 0.5 keep the order in which they are written, and `interpolate` needs ascending
  // numbers, so a definition must list its shares from small to large.
  const inputRange = [0, ...Object.keys(between).map(Number), 1];
  const frames = [from, ...Object.values(between), to];
  const track = (key: keyof Types.Frame) =>
    time.interpolate({inputRange, outputRange: frames.map(frame => frame[key] ?? REST[key])});
  // Rotation needs a unit, so it can't use `track`, which yields plain numbers.
  const degrees = frames.map(({rotate = REST.rotate}) => `${rotate}deg`);

  if (isMotionReduced()) return {opacity: track('opacity')};
  return {
    opacity: track('opacity'),
    transform: [
      {translateX: track('translateX')},
      {translateY: track('translateY')},
      {rotate: time.interpolate({inputRange, outputRange: degrees})},
      {scale: track('scale')},
    ],
  };
}
