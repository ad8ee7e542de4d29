import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {Log} from '@/core/Log';
import {withInstance} from '@/core/withInstance';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PublicRoutes} from '@/navigation/RouteNames';
import {IS_ANDROID} from '@/platform/device';

let isWanted = false;
let timer: ReturnType<typeof setTimeout> | undefined;
let patience: ReturnType<typeof setTimeout> | undefined;

function showLoading(passProps?: object) {
  isWanted = true;
  NavigationAdapter.showLightBox(
    {screen: PublicRoutes.Loading, passProps, style: {tapBackgroundToDismiss: false}},
    {animateIn: 'fadeIn', animateOut: 'fadeOut'},
  ).catch(error => Log.error('The loading cover did not open', error));
}

function dismissLoading() {
  clearTimeout(timer);
  clearTimeout(patience);
  isWanted = false;
  void AppEventBus.asyncEmit(EVENT.LOADING._DISMISS);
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

  /** For work that may never tell that it is over: a cover that nothing has dismissed by then goes by itself. */
  giveUpAfter(ms: number, onGivenUp: () => void) {
    clearTimeout(patience);
    patience = setTimeout(() => {
      dismissLoading();
      onGivenUp();
    }, ms);
  },

  dismissLoading,
});
