import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

/**
 * Android's back button calls `onLeave`. So does the top bar button with the ID `leaveId`, unless `buttons` has another
 * callback for this ID. The keys of `buttons` are IDs of top bar buttons.
 */
export function usePricingScreen(
  componentId: string,
  screenName: string,
  leaveId: string,
  onLeave: () => unknown,
  buttons: Record<string, () => unknown> = {},
) {
  useOnMount(() => QNAnalyticsController.startScreen(screenName));
  useNavigationScreen(componentId, {}, onLeave, id => ({[leaveId]: onLeave, ...buttons})[id]?.());
}
