import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {Log} from '@/core/Log';
import {withInstance} from '@/core/withInstance';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PublicRoutes} from '@/navigation/RouteNames';
import {IS_ANDROID} from '@/platform/device';

let isWanted = false;
let timer: ReturnType<typeof setTimeout> | undefined;

function showLoading(passProps?: object) {
  isWanted = true;
  NavigationAdapter.showLightBox(
    {screen: PublicRoutes.Loading, passProps, style: {tapBackgroundToDismiss: false}},
    {animateIn: 'fadeIn', animateOut: 'fadeOut'},
  ).catch(error => Log.error('The loading cover did not open', error));
}

/** Covers the screen while a call to the server runs. Whoever shows the cover dismisses it, also after a failure. */
export const LoadingViewController = withInstance({
  /** A cover that opens after its work has ended finds this off, and closes. */
  get isWanted() {
    return isWanted;
  },

  showLoading,

  /** Once the sheet that set the work off has made room, unless the work is over by then. */
  showLoadingLater() {
    clearTimeout(timer);
    timer = setTimeout(showLoading, IS_ANDROID ? 300 : 0);
  },

  dismissLoading() {
    clearTimeout(timer);
    isWanted = false;
    void AppEventBus.asyncEmit(EVENT.LOADING._DISMISS);
  },
});
