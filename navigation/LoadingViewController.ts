import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {Log} from '@/core/Log';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PublicRoutes} from '@/navigation/RouteNames';

/** Covers the screen while a call to the server runs. Whoever shows the cover dismisses it, also after a failure. */
export class LoadingViewController {
  private static _instance?: LoadingViewController;
  /** A cover that opens after its work has ended finds this off, and closes. */
  isWanted = false;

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

  dismissLoading() {
    this.isWanted = false;
    void AppEventBus.asyncEmit(EVENT.LOADING._DISMISS);
  }
}
