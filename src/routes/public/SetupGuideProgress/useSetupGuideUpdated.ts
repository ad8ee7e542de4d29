/*
 * Swaps the contents of a tab's top bar when the setup guide becomes available or stops being so.
 * It checks once on mount and again at each update event, but touches the bar only if the answer
 * has changed.
 */
import {useRef} from 'react';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {SETUP_GUIDE} from '@/constants/AppConstants/SETUP_GUIDE';
import {SetupGuideController} from '@/controllers/SetupGuide/SetupGuideController';
import {AppEventBus} from '@/core/AppEventBus';
import {Navigation} from '@/navigation/Navigation';
import {PublicRoutes} from '@/navigation/RouteNames';
import {IS_IPHONE} from '@/platform/device';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

/** Shows the setup guide's button in the top bar of a tab while the guide is available. */
export function useSetupGuideUpdated(componentId: string, page: string, buttonId: string) {
  // Starts as false, so a guide that is unavailable on mount leaves the bar as it is. The answers
  // false, true, true, false cause two merges, at the second and the fourth.
  const wasShown = useRef(false);

  const update = () => {
    const isShown = SetupGuideController.isShowSetupGuide();
    if (isShown === wasShown.current) return;
    wasShown.current = isShown;

    const passProps = {page, data: {backgroundType: SETUP_GUIDE.PROGRESS._LIGHT}};
    const button = (name: string) => [{id: buttonId, component: {name, passProps}}];
    const placeholder = button(PublicRoutes.InvisibleSetupGuideSmallProgressButton);
    const shown = isShown ? button(PublicRoutes.SetupGuideSmallProgressButton) : placeholder;
    // On an iPhone the button sits on the left, and the placeholder on the right balances it,
    // which keeps the title centred.
    const topBar = IS_IPHONE ? {leftButtons: shown, rightButtons: placeholder} : {rightButtons: shown};
    Navigation.mergeOptions(componentId, {topBar});
  };

  useOnMount(() => {
    update();
    const subscription = AppEventBus.instance.addListener(EVENT.SETUP_GUIDE._UPDATE, update);
    return () => subscription.remove();
  });
}
