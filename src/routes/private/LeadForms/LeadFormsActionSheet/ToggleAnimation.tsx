/*
 * Draws a switch as an animation whose position is computed for each frame. `usePosition` turns
 * the two flags into a position, and the component passes it on as a share of the whole.
 */
import {useEffect, useRef, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {isMotionReduced} from '@/platform/animation/isMotionReduced';
import {Lottie} from '@/platform/lottie';
import toggle from '@/src/assets/animations/lead-forms-toggle.json';
import {OFF, ON, togglePosition, WORKING} from './togglePosition';

interface ToggleAnimationProps {
  isOn: boolean;
  isBusy: boolean;
  accessibilityLabel: string;
  onPress(): void;
}

function usePosition(isOn: boolean, isBusy: boolean) {
  const end = isOn ? ON : OFF;
  // Undefined stands for "no end yet". After a failed request `isOn` is unchanged, so the target
  // is the old end and the switch moves back.
  const target = isBusy ? undefined : end;
  const [position, setPosition] = useState(end);
  // Lets the effect start from the current position without depending on it. As a dependency, the
  // position would restart the effect on each frame.
  const latest = useRef(position);
  latest.current = position;

  useEffect(() => {
    const from = latest.current;
    // A change that doesn't come from this switch is shown without an animation.
    const isAtRest = from === ON || from === OFF;
    // With reduced motion, a request shows the still position 480 instead of a loop.
    if (isMotionReduced() || (isAtRest && target !== undefined)) return setPosition(target ?? WORKING.from);

    const start = performance.now();
    let frame = requestAnimationFrame(function draw() {
      const next = togglePosition(from, target, performance.now() - start);
      setPosition(next);
      // During a request `target` is undefined and `next` never equals it, so the loop runs until
      // the cleanup stops it.
      if (next !== target) frame = requestAnimationFrame(draw);
    });
    // `frame` is reassigned on each round, so this cancels the latest request and not the first.
    return () => cancelAnimationFrame(frame);
  }, [target]);
  return position;
}

/**
 * Lottie expects a progress from 0 to 1: position 480 of 2250 gives about 0.21.
 */
export function ToggleAnimation({isOn, isBusy, accessibilityLabel, onPress}: ToggleAnimationProps) {
  const position = usePosition(isOn, isBusy);
  return (
    <Pressable
      accessibilityRole="switch"
      accessibilityLabel={accessibilityLabel}
      aria-checked={isOn}
      aria-busy={isBusy}
      onPress={onPress}
      style={styles.place}
    >
      <View style={[styles.track, isOn && styles.on]}>
        <Lottie source={toggle} progress={position / ON} style={styles.animation} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  place: {minHeight: 44, justifyContent: 'center'},
  // Visible until the animation is loaded.
  track: {width: 51, height: 31, borderRadius: 16, backgroundColor: Colors.GREY._FOUR},
  on: {backgroundColor: Colors.BLUE._THREE},
  animation: {width: 51, height: 31},
});
