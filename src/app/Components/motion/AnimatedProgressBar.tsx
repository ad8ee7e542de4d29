import {StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {GlidingView} from '@/platform/animation/GlidingView';

const SEGMENT = SCREEN._WIDTH * 0.085;

interface AnimatedProgressBarProps {
  numOfSteps: number;
  /** Starts at 1. */
  currentStep: number;
}

/** Shows which step of several this is. The highlight slides from one segment to the next. */
export const AnimatedProgressBar = ({numOfSteps, currentStep}: AnimatedProgressBarProps) => (
  <View
    accessibilityRole="progressbar"
    accessibilityLabel={`Step ${currentStep} of ${numOfSteps}`}
    style={[styles.bar, {width: (SEGMENT + 3) * numOfSteps}]}
  >
    {Array.from({length: numOfSteps}, (_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: segments only differ by their position
      <View key={index} style={styles.segment}>
        <GlidingView translateX={Math.sign(currentStep - 1 - index) * (SEGMENT + 1)} style={styles.light} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: {flexDirection: 'row', justifyContent: 'space-between'},
  segment: {
    width: SEGMENT,
    height: 4,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: 'rgba(94,48,227,.2)',
  },
  light: {width: SEGMENT, height: 4, backgroundColor: Colors.BLUE._THREE},
});
