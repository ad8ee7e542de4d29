import {Pressable, type StyleProp, StyleSheet, type TextStyle, type ViewStyle} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {getIsNewSetupGuideVariant} from '@/controllers/SetupGuide/getIsNewSetupGuideVariant';
import {SetupGuideViewController} from '@/controllers/SetupGuide/SetupGuideViewController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {SetupGuideSmallProgress} from './SetupGuideSmallProgress';

export interface SetupGuideProgressProps {
  /** Told with a press. */
  page?: string;
  data?: {backgroundType: string};
  disabled?: boolean;
  isNumberFirst?: boolean;
  numberStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** How far the setup has come; a press shows what is left. */
export function SetupGuideSmallProgressButton(props: SetupGuideProgressProps) {
  const {page, disabled, style} = props;
  if (getIsNewSetupGuideVariant()) return null;

  const onPress = () => {
    const {_TAPPED} = ANALYTICS_EVENT_NAMES;
    if (page) QNAnalyticsController.newTrackWithProperties(_TAPPED, 'setup_guide_progress', {page});
    void SetupGuideViewController.instance.show();
  };
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Setup status"
      disabled={disabled}
      hitSlop={9}
      onPress={onPress}
      style={({pressed}) => [styles.button, pressed && styles.pressed, style]}
    >
      <SetupGuideSmallProgress {...props} />
    </Pressable>
  );
}

const styles = StyleSheet.create({button: {marginTop: 1}, pressed: {opacity: 0.6}});
