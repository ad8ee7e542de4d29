/*
 * The base of class screens: it connects a screen to navigation events, Android's back button and
 * analytics. Subclasses override the empty or default methods, such as `_onNavBarButtonPress` and
 * `onAndroidBackPressed`, while the code here decides whether a press reaches them. Tracking
 * methods all end in `trackAnalytics`, which takes the page's name from `_getAnalyticsPage`.
 */
import {BackHandler} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {toSpaceCase} from '@/core/toSpaceCase';
import {IS_ANDROID} from '@/platform/device';
import {Navigation} from '@/platform/navigation';
import {BaseComponent} from '@/src/app/Components/screens/BaseComponent';

export interface ScreenProps {
  componentId: string;
}

export class BaseScreen<Props extends ScreenProps = ScreenProps, State extends object = object> extends BaseComponent<
  Props,
  State
> {
  /** Ignores the back button while the screen is in another tab. */
  backHandler = () => Navigation.isInReach(this.props.componentId) && this.onAndroidBackPressed();
  _onAttemptToDismissTrue = () => {};
  _igonreNavigatorButtons = false;
  navigationEventListener?: () => void;
  private backSubscription?: {remove(): void};

  /** Returns whether the press was handled. */
  onAndroidBackPressed() {
    // False leaves the press to the handler that was added before this one, or to the system if
    // there is none.
    return false;
  }

  componentDidMount() {
    // Has to come first: it replaces the list of listeners, so the two added below would otherwise
    // be forgotten and still run after unmounting.
    super.componentDidMount();
    this.navigationEventListener = Navigation.events().bindComponent(this);
    if (IS_ANDROID) this.backSubscription = BackHandler.addEventListener('hardwareBackPress', this.backHandler);
    this.addListener(EVENT.NAVIGATOR._DISABLE_BUTTONS, () => {
      this._igonreNavigatorButtons = true;
    });
    this.addListener(EVENT.NAVIGATOR._ENABLE_BUTTONS, () => {
      this._igonreNavigatorButtons = false;
    });
  }

  componentWillUnmount() {
    // Removes the two listeners of the event bus. The other subscriptions aren't in that list and
    // are ended one by one below.
    super.componentWillUnmount();
    this.backSubscription?.remove();
    this.navigationEventListener?.();
  }

  componentDidAppear() {}

  componentDidDisappear() {}

  navigationButtonPressed({buttonId}: {buttonId: string}) {
    // A press during the blocked time is dropped, not kept for later.
    if (!this._igonreNavigatorButtons) this._onNavBarButtonPress(buttonId);
  }

  _onNavBarButtonPress(_buttonId: string) {}

  _getAnalyticsPage(): string {
    // A screen that tracks anything has to override this, or its first tracking call throws.
    throw new Error('please implement this method in derived classes');
  }

  trackAnalytics(eventName: string, action: string, props?: object) {
    const page = this._getAnalyticsPage();
    // `props` is spread last, so a `page` in it replaces the screen's own.
    QNAnalyticsController.newTrackWithProperties(eventName, action, {page, ...props});
  }

  trackAnalyticsAction(action: string, props?: object) {
    this.trackAnalytics(ANALYTICS_EVENT_NAMES._ACTION, action, props);
  }

  trackAnalyticsTap(action: string, props?: object) {
    this.trackAnalytics(ANALYTICS_EVENT_NAMES._TAPPED, action, props);
  }

  trackPageLoad(props?: object) {
    this.trackAnalytics(ANALYTICS_EVENT_NAMES._LOAD, toSpaceCase(this._getAnalyticsPage()), props);
  }

  trackPageClosedByTap(props?: object) {
    const action = toSpaceCase(`${this._getAnalyticsPage()} closed`);
    this.trackAnalytics(ANALYTICS_EVENT_NAMES._TAPPED, action, props);
  }
}
