import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

/**
 * `onLeave` answers Android's back, and the button that leads out of the screen unless `buttons` has another answer for
 * it. These go by their ids.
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
