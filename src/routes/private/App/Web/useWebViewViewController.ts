/*
 * Reports the screen to analytics on mount and defines one way to close the modal, shared by the
 * top bar's button, the navigation handler and the component that calls this hook.
 */
import {Screens} from '@/constants/Screens';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

export function useWebViewViewController({componentId}: {componentId: string}) {
  const onClose = () => NavigationAdapter.dismissModal(componentId, 'WebView');

  useOnMount(() => QNAnalyticsController.startScreen('Web View'));
  useNavigationScreen(componentId, {}, onClose, buttonId => {
    if (buttonId === Screens.WEB.CLOSE) onClose();
  });
  return {onClose};
}
