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

/** Code that shows the overlay must also dismiss it, even if the request fails. */
export const LoadingViewController = withInstance({
  /** The overlay reads this when it mounts. If the request has ended by then, the overlay closes at once. */
  get isWanted() {
    return isWanted;
  },

  showLoading,

  /** Waits until the sheet that started the request has closed. If the request ends earlier, no overlay is shown. */
  showLoadingLater() {
    clearTimeout(timer);
    timer = setTimeout(showLoading, IS_ANDROID ? 300 : 0);
  },

  /** For requests that may never get a response: closes the overlay after `ms` if nothing has dismissed it. */
  giveUpAfter(ms: number, onGivenUp: () => void) {
    clearTimeout(patience);
    patience = setTimeout(() => {
      dismissLoading();
      onGivenUp();
    }, ms);
  },

  dismissLoading,
});
