/*
 * Describes the full-screen modal of the newer guide and leaves the opening to `openModal`, whose
 * result is returned so that callers can wait for it.
 */
import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';

/**
 * Colours both the screen and its top bar. As the bar has neither border nor elevation, the two
 * look like one surface.
 */
const GREY = Colors.WHITE._THREE;

/** Opens the newer setup guide. `isOnboarding` is set at the end of a sign-up. */
export const showSetupGuide = (passProps: {isOnboarding?: boolean} = {}) =>
  openModal({
    name: PrivateRoutes.NewSetupGuide,
    passProps,
    closeId: Screens.SETUP_GUIDE.BUTTONS._CLOSE,
    testID: TestIds.SETUP_GUIDE._CLOSE,
    options: {
      modalPresentationStyle: 'fullScreen',
      layout: {componentBackgroundColor: GREY},
      topBar: {
        title: {text: 'Setup guide', ...DESIGN._TITLE, fontSize: 18, fontFamily: FONTS.PROXIMA_NOVA._BOLD},
        background: {color: GREY},
        elevation: 0,
        noBorder: true,
      },
    },
  });
