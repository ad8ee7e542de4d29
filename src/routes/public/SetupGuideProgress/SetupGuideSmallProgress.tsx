/*
 * Shows how much of the setup guide is completed, as a pressable ring with a percentage, and keeps
 * it current. The controller holds the progress, and each update event makes the component read it
 * again. What a press does is left to onPress.
 */
import {useState} from 'react';
import {Pressable, StyleSheet} from 'react-native';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {SETUP_GUIDE} from '@/constants/AppConstants/SETUP_GUIDE';
import {Colors} from '@/constants/Colors';
import {SetupGuideController} from '@/controllers/SetupGuide/SetupGuideController';
import {AppEventBus} from '@/core/AppEventBus';
import {IS_ANDROID} from '@/platform/device';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {ProgressWithText} from './ProgressWithText';
import type {SetupGuideProgressProps} from './SetupGuideSmallProgressButton';

/**
 * The page name is needed only for tracking, which belongs to whoever supplies onPress.
 */
type Props = Omit<SetupGuideProgressProps, 'page'> & {onPress(): void};

/**
 * Passed to useState and setProgress as a function. React calls it for the first value and again
 * for each update, and it ignores the previous value it is given.
 */
const read = () => SetupGuideController.getPercentageCompleted();

export function SetupGuideSmallProgress(props: Props) {
  // The default applies only when isNumberFirst is undefined, so an explicit false still puts the
  // ring first on Android.
  const {data, disabled, isNumberFirst = IS_ANDROID, numberStyle, style, onPress} = props;
  const [progress, setProgress] = useState(read);
  // Without data, the button takes the colours for a light background.
  const isDark = data?.backgroundType === SETUP_GUIDE.PROGRESS._DARK;

  useOnMount(() => {
    // Subscribes before the second read below, so that no update can fall between the two.
    const subscription = AppEventBus.instance.addListener(EVENT.SETUP_GUIDE._UPDATE, () => setProgress(read));
    setProgress(read); // a step may have been completed since the first render
    return () => subscription.remove();
  });

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Setup status ${Math.round(progress * 100)}%`}
      disabled={disabled}
      onPress={onPress}
      style={({pressed}) => [styles.button, pressed && styles.pressed, style]}
    >
      <ProgressWithText
        progress={progress}
        isNumberFirst={isNumberFirst}
        numberStyle={[{color: isDark ? Colors.WHITE._ONE : Colors.BLUE._THREE}, numberStyle]}
        color={Colors.BLUE._THREE}
        unfilledColor={isDark ? Colors.BLACK._ONE_OPACITY : Colors.BLUE._THREE_OPACITY_30}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {minWidth: 44, height: 44, justifyContent: 'center', marginTop: 1},
  pressed: {opacity: 0.6},
});
