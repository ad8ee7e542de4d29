/*
 * Opens the environment picker as a page sheet. The caller's `onSelectEnv` is handed to the screen
 * as a prop, so the caller decides what a chosen label does.
 */
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {openModal} from '@/navigation/openModal';
import {PublicRoutes} from '@/navigation/RouteNames';

export const onChooseEnvClicked = (onSelectEnv: (label: string) => void) =>
  openModal({
    name: PublicRoutes.ChooseEnv,
    passProps: {onSelectEnv},
    closeId: Screens.ONBOARDING.CHOOSE_ENV._CLOSE,
    testID: 'closeScreen',
    options: {
      modalPresentationStyle: 'pageSheet',
      layout: {componentBackgroundColor: Colors.WHITE._ONE},
      topBar: {animate: true, noBorder: true, elevation: 0},
    },
  });
