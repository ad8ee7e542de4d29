import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {AnimatedView, animations} from '@/platform/animation';
import {Icon} from '@/src/app/Components/images/Icon';
import {AnimatedProgressBar} from '@/src/app/Components/motion/AnimatedProgressBar';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

const OPTIONAL_STEPS = 3;
const {HEADER} = TestIds.ONBOARDING.BRANDING;

animations.set('noWayBack', {from: {opacity: 1}, to: {opacity: 0}});

interface ActionsAreaHeaderProps {
  currentStep: number;
  onBack(): void;
  onSkip(): void;
}

/** On the last step, the back button and the progress bar fade out, and only “Skip” is left. */
export function ActionsAreaHeader({currentStep, onBack, onSkip}: ActionsAreaHeaderProps) {
  const isLast = currentStep > OPTIONAL_STEPS;
  const fading = {animation: isLast ? 'noWayBack' : undefined, duration: 200, delay: 300, 'aria-hidden': isLast};
  return (
    <View style={styles.header}>
      <AnimatedView {...fading} style={styles.side}>
        {currentStep > 1 && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Back"
            testID={HEADER._BACK}
            disabled={isLast}
            onPress={onBack}
            style={({pressed}) => [styles.button, pressed && styles.pressed]}
          >
            <Icon name="back" color={Colors.BLACK._TWO} />
          </Pressable>
        )}
      </AnimatedView>
      <AnimatedView {...fading}>
        <AnimatedProgressBar numOfSteps={OPTIONAL_STEPS} currentStep={currentStep} />
      </AnimatedView>
      <Pressable
        accessibilityRole="button"
        testID={HEADER._SKIP}
        onPress={onSkip}
        style={({pressed}) => [styles.button, pressed && styles.pressed]}
      >
        <PaperText style={styles.skip}>SKIP</PaperText>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 8},
  side: {width: 50},
  button: {width: 50, height: 50, alignItems: 'center', justifyContent: 'center'},
  skip: {...Typography.emphasis16, color: Colors.GREY._TWO},
  pressed: {opacity: 0.6},
});
