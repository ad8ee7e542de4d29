/*
 * Runs the breathing exercise as a chain of timed half-breaths and calls onEnd after the last one.
 * A single counter, half, decides the phase, the texts, the animations and the displayed breath
 * number. Each timeout raises the counter, which renders the next phase and starts the next
 * timeout. The timers set the pace, not the end of an animation, so each animation is given the
 * same duration as its phase. Five breaths of 3000 + 7000 ms take 50 seconds.
 */
import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {AnimatedText, AnimatedView, animations} from '@/platform/animation';
import type {Easing} from '@/platform/animation/types';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

const CYCLES = 5;
const LARGE = SCREEN._WIDTH - 20;
/**
 * Diameter of the contracted circle. The circle is laid out at LARGE and scaled down, so a screen
 * width of 390 gives LARGE = 370 and a smallest scale of 50 / 370, about 0.135.
 */
const SMALL = 50;
const EASE: Easing = [0.42, 0, 0.58, 1];

const hidden = {opacity: 0};
const shown = {opacity: 1};
/**
 * The circle is opaque when small and nearly transparent when large. Inhaling ends in the state
 * where exhaling begins, and the reverse, so the circle does not jump between phases.
 */
const small = {scale: SMALL / LARGE, opacity: 1};
const large = {scale: 1, opacity: 0.1};

const INHALING = {
  ms: 3000,
  circle: 'breatheIn',
  prompt: 'breatheInPrompt',
  text: 'Take a deep breath\nthrough your nose...',
};
const EXHALING = {
  ms: 7000,
  circle: 'breatheOut',
  prompt: 'breatheOutPrompt',
  text: 'Exhale slowly\nthrough your mouth...',
};

// Registration happens while the module loads, so the names exist before Pulse first renders. The
// numeric keys are fractions of the duration: the inhale prompt is fully visible from 450 to 2250
// ms of 3000, the exhale prompt from 2310 to 4690 ms of 7000.
animations
  .set(INHALING.circle, {from: small, to: large})
  .set(EXHALING.circle, {from: large, to: small})
  .set(INHALING.prompt, {from: hidden, 0.15: shown, 0.75: shown, to: hidden})
  .set(EXHALING.prompt, {from: hidden, 0.33: shown, 0.67: shown, to: hidden});

/** A circle that grows while the member should breathe in, and shrinks while they should breathe out. */
export function Pulse({onEnd}: {onEnd(): void}) {
  // Counts half-breaths from 0 to 9. Even values inhale and odd values exhale, so 0 and 1 both
  // show "1 / 5", while 8 and 9 show "5 / 5".
  const [half, setHalf] = useState(0);
  const end = useLatestCallback(onEnd);
  const phase = half % 2 ? EXHALING : INHALING;

  // Each phase has one timer. At half = 9 the timer calls end and leaves the counter alone, so no
  // further timer starts. The cleanup stops a pending timer on unmount, which keeps onEnd from
  // firing after the exercise is gone. A change in the identity of end would restart the current
  // phase, because end is a dependency.
  useEffect(() => {
    const isLast = half === CYCLES * 2 - 1;
    const timer = setTimeout(() => (isLast ? end() : setHalf(half + 1)), phase.ms);
    return () => clearTimeout(timer);
  }, [half, phase, end]);

  // The prompt's key changes with the phase, so React mounts a new text whose fade starts from the
  // beginning. The circle has no key and stays mounted while its animation name switches.
  return (
    <View style={styles.area}>
      <AnimatedView animation={phase.circle} duration={phase.ms} easing={EASE} style={styles.circle} />
      <AnimatedText
        key={phase.prompt}
        accessibilityLiveRegion="polite"
        animation={phase.prompt}
        duration={phase.ms}
        easing={EASE}
        style={styles.prompt}
      >
        {phase.text}
      </AnimatedText>
      <PaperText style={styles.count}>{`${Math.floor(half / 2) + 1} / ${CYCLES}`}</PaperText>
    </View>
  );
}

/**
 * The circle fills the square area, and a radius of half its side makes it round. The count is
 * positioned absolutely so that it does not push the prompt off centre.
 */
const styles = StyleSheet.create({
  area: {width: LARGE, height: LARGE, alignItems: 'center', justifyContent: 'center'},
  circle: {
    ...StyleSheet.absoluteFill,
    borderRadius: LARGE / 2,
    borderWidth: 4 * StyleSheet.hairlineWidth,
    borderColor: Colors.BLUE._RUNNING,
    backgroundColor: Colors.BLUE._RUNNING,
  },
  prompt: {...Typography.body24, textAlign: 'center', color: Colors.WHITE._ONE},
  count: {
    ...Typography.display24,
    position: 'absolute',
    bottom: LARGE / 3 - 26,
    color: Colors.BLUE._THREE,
  },
});
