/*
 * Puts together the options of two screens and leaves it to `pushOrShow` to open them, with a
 * `componentId` that may be undefined. `show` opens the guide and hands the caller's functions on
 * to it, while `openPoster` opens the desktop page, which gets no props.
 */
import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {withInstance} from '@/core/withInstance';
import {pushOrShow} from '@/navigation/pushOrShow';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {IS_ANDROID} from '@/platform/device';

/**
 * Used for the page and for its top bar outside Android, so that the two blend.
 */
const GREY = Colors.WHITE._THREE;

/** Opens the older setup guide, and its page about the web application. */
export const SetupGuideViewController = withInstance({
  /** If `runOnExit` is set, it runs instead of closing the screen. */
  async show(runOnEntry?: () => void, runOnExit?: () => void, componentId?: string, fullScreen = false) {
    const component = {
      name: PrivateRoutes.SetupGuide,
      passProps: {data: {runOnEntry, runOnExit}},
      options: {
        modalPresentationStyle: fullScreen ? ('fullScreen' as const) : ('pageSheet' as const),
        statusBar: DESIGN.STATUS_BAR._LIGHT,
        topBar: {
          visible: true,
          noBorder: true,
          drawBehind: false,
          title: {text: 'Setup Status', ...DESIGN._TITLE},
          leftButtons: [
            {
              id: Screens.SETUP_GUIDE.SCREEN._CLOSE,
              testID: TestIds.LOGIN_AND_SIGNUP._SETUP_GUIDE_BACK_BUTTON,
              icon: ICON_IMAGE.NAV_BAR._CLOSE,
              color: Colors.GREY._TWO,
            },
          ],
          rightButtons: [],
        },
      },
    };
    await pushOrShow(componentId, component);
  },

  openPoster(componentId?: string) {
    // On Android the bar is transparent and the page is drawn behind it. Elsewhere the bar has a
    // place of its own in the page's colour.
    const topBar = IS_ANDROID
      ? {background: {color: Colors._TRANSPARENT}, drawBehind: true}
      : {background: {color: GREY}};
    return pushOrShow(componentId, {
      name: PrivateRoutes.SetupGuideDesktop,
      options: {
        layout: {componentBackgroundColor: GREY},
        topBar: {
          visible: true,
          noBorder: true,
          elevation: 0,
          leftButtons: [
            {id: Screens.SETUP_GUIDE.DESKTOP._BACK, icon: ICON_IMAGE.NAV_BAR._BACK, color: Colors.GREY._TWO},
          ],
          ...topBar,
        },
      },
    });
  },
});
