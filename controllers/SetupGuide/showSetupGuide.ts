import {Screens} from '@/constants/Screens';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';

const GREY = '#F6F7F8';

/** The newer of the two guides. */
export const showSetupGuide = () =>
  openModal({
    name: PrivateRoutes.NewSetupGuide,
    title: 'Setup guide',
    closeId: Screens.SETUP_GUIDE.SCREEN._CLOSE,
    options: {
      modalPresentationStyle: 'fullScreen',
      layout: {componentBackgroundColor: GREY},
      topBar: {background: {color: GREY}, elevation: 0, noBorder: true},
    },
  });
