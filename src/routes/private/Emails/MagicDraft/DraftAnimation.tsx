/*
 * Draws a sheet of paper on which five lines appear one after another while a pen icon moves down
 * beside them, in an endless loop. The keyframes are registered once, when the module loads, and
 * the component refers to them by name. Lines and pen stay in step because they share the same
 * duration and linear easing.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {AnimatedView, animations} from '@/platform/animation';
import {Icon} from '@/src/app/Components/images/Icon';

/**
 * Widths of the lines from top to bottom. They also serve as React keys, so no width may occur
 * twice.
 */
const LINES = [96, 132, 120, 140, 72];
const LOOP_MS = 4000;
const LINE_HEIGHT = 20;

const hidden = {opacity: 0};
const shown = {opacity: 1};
LINES.forEach((_, line) => {
  const start = 0.08 + line * 0.14;
  animations.set(`letterLine${line}`, {from: hidden, [start]: hidden, [start + 0.1]: shown, 0.94: shown, to: hidden});
});
/**
 * Five lines of 20 make 100, the distance that the pen travels. It arrives at 0.78, after the last
 * line is shown, and goes back while the lines fade out.
 */
const below = LINES.length * LINE_HEIGHT;
animations.set('letterPen', {
  from: {translateY: 0},
  0.78: {translateY: below},
  0.94: {translateY: below},
  to: {translateY: 0},
});

export const DraftAnimation = () => (
  <View style={styles.sheet}>
    {LINES.map((width, line) => (
      <AnimatedView
        key={width}
        animation={`letterLine${line}`}
        duration={LOOP_MS}
        iterationCount="infinite"
        easing={[0, 0, 1, 1]}
        style={[styles.line, line === 0 && styles.greeting, {width}]}
      />
    ))}
    <AnimatedView
      animation="letterPen"
      duration={LOOP_MS}
      iterationCount="infinite"
      easing={[0, 0, 1, 1]}
      style={styles.pen}
    >
      <Icon name="draft" size={40} color={Colors.BLUE._THREE} />
    </AnimatedView>
  </View>
);

/**
 * A line is 8 high with a margin of 12 below it, which gives the step of LINE_HEIGHT that the path
 * of the pen is based on.
 */
const styles = StyleSheet.create({
  sheet: {
    width: 180,
    height: 180,
    paddingTop: 40,
    paddingLeft: 20,
    borderRadius: 8,
    backgroundColor: Colors.WHITE._ONE,
    boxShadow: '0 4px 16px rgba(0, 18, 71, 0.16)',
  },
  line: {height: 8, marginBottom: LINE_HEIGHT - 8, borderRadius: 4, backgroundColor: Colors.GREY._FOUR},
  greeting: {backgroundColor: Colors.BLUE._THREE},
  pen: {position: 'absolute', top: 8, right: -16},
});
