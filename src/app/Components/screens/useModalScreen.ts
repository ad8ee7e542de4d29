/*
 * Gives a function component what a closable screen needs: page analytics, Android's back button
 * and a function to close it. The back button doesn't close the screen by itself but leaves that
 * to `onBack`.
 */
import {useState} from 'react';
import {BackHandler} from 'react-native';
import {Log} from '@/core/Log';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {IS_ANDROID} from '@/platform/device';
import {dismissKeyboard} from '@/platform/keyboard';
import {Navigation} from '@/platform/navigation';
import type {ScreenAnalytics} from './ScreenAnalytics';
import {useLatestCallback} from './useLatestCallback';
import {useOnMount} from './useOnMount';
import {usePageAnalytics} from './usePageAnalytics';

const {ORDER} = NavigationAdapter;

/** Returns a function that closes the screen. Android's back button calls the latest `onBack`. */
export function useModalScreen(
  componentId: string,
  analytics?: ScreenAnalytics,
  onBack?: () => void,
  presentation: string = ORDER._MODAL,
): [dismiss: () => void] {
  usePageAnalytics(analytics);
  // Without `onBack` a back press in reach still hides the keyboard and counts as handled, so the
  // screen stays open.
  const goBack = useLatestCallback(() => onBack?.());

  useOnMount(() => {
    if (!IS_ANDROID) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      if (!Navigation.isInReach(componentId)) return false; // the screen is closing, or is in another tab
      Log.log('onBackCalled', componentId, JSON.stringify(analytics));
      dismissKeyboard();
      goBack();
      return true;
    });
    return () => subscription.remove();
  });

  // Made once, so its identity is stable, but it keeps the `componentId` and `presentation` of the
  // first render. For any other presentation it only hides the keyboard.
  const [dismiss] = useState(() => () => {
    dismissKeyboard();
    if (presentation === ORDER._MODAL) NavigationAdapter.dismissModal(componentId, 'AA1');
    if (presentation === ORDER._LIGHT_BOX) NavigationAdapter.dismissOverlay(componentId);
  });
  return [dismiss];
}
