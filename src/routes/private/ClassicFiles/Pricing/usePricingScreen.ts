import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {useLatestCallback} from '@/src/app/Components/useLatestCallback';
import {useNavigationScreen} from '@/src/app/Components/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/useOnMount';

/** `onLeave` answers Android's back and the button that leads out of the screen; `buttons` are the others, by id. */
export function usePricingScreen(
  componentId: string,
  screenName: string,
  leaveId: string,
  onLeave: () => unknown,
  buttons: Record<string, () => unknown> = {},
) {
  useOnMount(() => QNAnalyticsController.startScreen(screenName));
  const leave = useLatestCallback(() => void onLeave());
  useNavigationScreen(componentId, {}, leave, id => (id === leaveId ? leave() : buttons[id]?.()));
}
