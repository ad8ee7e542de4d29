import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {Log} from '@/core/Log';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PublicRoutes} from '@/navigation/RouteNames';
import {IS_ANDROID} from '@/platform/device';

/** Covers the screen while a call to the server runs. Whoever shows the cover dismisses it, also after a failure. */
export class LoadingViewController {
  private static _instance?: LoadingViewController;
  /** A cover that opens after its work has ended finds this off, and closes. */
  isWanted = false;
  private timer?: ReturnType<typeof setTimeout>;

  static get instance() {
    LoadingViewController._instance ??= new LoadingViewController();
    return LoadingViewController._instance;
  }

  showLoading(passProps?: object) {
    this.isWanted = true;
    NavigationAdapter.showLightBox(
      {screen: PublicRoutes.Loading, passProps, style: {tapBackgroundToDismiss: false}},
      {animateIn: 'fadeIn', animateOut: 'fadeOut'},
    ).catch(error => Log.error('The loading cover did not open', error));
  }

  /** Once the sheet that set the work off has made room, unless the work is over by then. */
  showLoadingLater() {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.showLoading(), IS_ANDROID ? 300 : 0);
  }

  dismissLoading() {
    clearTimeout(this.timer);
    this.isWanted = false;
    void AppEventBus.asyncEmit(EVENT.LOADING._DISMISS);
  }
}
