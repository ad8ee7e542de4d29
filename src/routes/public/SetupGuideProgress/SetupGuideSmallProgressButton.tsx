/*
 * Decides whether the small progress button exists at all, and gives it its action: track the tap,
 * then open the setup guide.
 */
import type {StyleProp, TextStyle, ViewStyle} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {getIsNewSetupGuideVariant} from '@/controllers/SetupGuide/getIsNewSetupGuideVariant';
import {SetupGuideViewController} from '@/controllers/SetupGuide/SetupGuideViewController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {SetupGuideSmallProgress} from './SetupGuideSmallProgress';

export interface SetupGuideProgressProps {
  /** The name of the screen, for the analytics. */
  page?: string;
  data?: {backgroundType: string};
  disabled?: boolean;
  isNumberFirst?: boolean;
  numberStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

export function SetupGuideSmallProgressButton({page, ...props}: SetupGuideProgressProps) {
  // In the new variant nothing is rendered. The invisible copy uses this component too, so it then
  // takes up no space either.
  if (getIsNewSetupGuideVariant()) return null;

  const onPress = () => {
    const {_TAPPED} = ANALYTICS_EVENT_NAMES;
    // Without a page name, the tap isn't tracked, but the guide still opens.
    if (page) QNAnalyticsController.newTrackWithProperties(_TAPPED, 'setup_guide_progress', {page});
    void SetupGuideViewController.show();
  };
  return <SetupGuideSmallProgress {...props} onPress={onPress} />;
}
