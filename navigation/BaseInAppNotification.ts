/*
 * Collects the properties of a message through chained calls, then shows it. Each setter changes
 * `props` on the same object and returns it, so when two calls set the same property, the later
 * one wins. `show` completes the properties with defaults and passes them to `_showInner`, and
 * `hide` ends in `_hideInner`; subclasses override these two steps. The callbacks for presses are
 * wrapped as they are set, so that they can hide the message first.
 */
import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {NOTIFICATION} from '@/constants/AppConstants/NOTIFICATION';
import {Colors} from '@/constants/Colors';
import {hideInAppNotification} from '@/navigation/hideInAppNotification';
import type {InAppNotificationParams, InAppNotificationProps} from '@/navigation/InAppNotificationProps';
import {showNavBarMessage} from '@/navigation/showMessageBar';
import {IS_ANDROID} from '@/platform/device';
import type {SystemNotification} from '@/platform/notifications/types';

/** A builder for messages to the member. Its subclasses decide how the message is shown. */
export class BaseInAppNotification {
  /**
   * Each message has its own object, which starts as plain information.
   */
  props: InAppNotificationProps = {scheme: NOTIFICATION.SCHEME._INFO};
  /** Set when the message is shown as a bar or as a system notification, so that it isn't shown a second time. */
  uuid?: string;
  /**
   * In milliseconds. Set by `show` only if there is a minimal duration.
   */
  startTime?: number;
  androidLocalNotification?: Promise<SystemNotification>;
  isHideOthers?: boolean;

  text(text: string) {
    return this.with({text});
  }

  /**
   * Has an effect on Android only, as do `body`, `data` and `channelIdAndroid`. Elsewhere the
   * chain goes on unchanged.
   */
  title(title: string) {
    return IS_ANDROID ? this.with({title}) : this;
  }

  body(body: string) {
    return IS_ANDROID ? this.with({body}) : this;
  }

  data(data: Record<string, string>) {
    return IS_ANDROID ? this.with({data}) : this;
  }

  /** In seconds. */
  duration(duration: number | null) {
    return this.with({duration});
  }

  /** The message stays until it is hidden. */
  constant() {
    return this.duration(null);
  }

  /**
   * Includes `constant`, so a `duration` set later in the chain would bring the time limit back.
   */
  ongoing() {
    return this.constant().with({isOngoing: true});
  }

  UUID(uuid: string) {
    this.uuid = uuid;
    return this;
  }

  channelIdAndroid(channelId: string) {
    return IS_ANDROID ? this.with({channelId}) : this;
  }

  progressAndroid(progress: number) {
    return this.with({progress});
  }

  /** The message stays for at least this many seconds, even if `hide` is called earlier. */
  minimalDuration(minimalDuration: number) {
    // Also removes the time limit, so the message stays until `hide` is called.
    return this.constant().with({minimalDuration});
  }

  static() {
    return this.with({isStatic: true});
  }

  /** For a state that lasts, such as a lost connection. The message is shown again after others have replaced it. */
  lasting() {
    return this.constant().static().with({isLasting: true, isAboveSheets: true});
  }

  aboveSheets(isAboveSheets: boolean) {
    return this.with({isAboveSheets});
  }

  background(backgroundColor: string) {
    return this.with({backgroundColor});
  }

  fontColor(fontColor: string) {
    return this.with({fontColor});
  }

  /**
   * By default the error goes away after 3.5 seconds, replacing a duration set earlier. With
   * false, only the scheme changes.
   */
  error(isMomentary = true) {
    this.with({scheme: NOTIFICATION.SCHEME._ERROR});
    return isMomentary ? this.duration(3.5).static() : this;
  }

  constantError() {
    // Left undefined for other messages, so false is a deliberate choice here.
    this.isHideOthers = false;
    // Passes false so that `error` doesn't set the 3.5 seconds.
    return this.error(false).constant().static();
  }

  success() {
    return this.with({scheme: NOTIFICATION.SCHEME._SUCCESS});
  }

  type(type: string) {
    return this.with({type});
  }

  statusBarIOS() {
    return this.with({layout: NOTIFICATION.LAYOUT._STATUS_BAR});
  }

  thickBarIOS() {
    return this.with({layout: NOTIFICATION.LAYOUT._THICK_BAR});
  }

  navigationBarDark() {
    return this.with({layout: NOTIFICATION.LAYOUT._NAV_BAR_DARK});
  }

  navigationBarLight() {
    return this.with({layout: NOTIFICATION.LAYOUT._NAV_BAR_LIGHT});
  }

  /**
   * Pass false for `isAutoHide` if the message should stay after the press.
   */
  onPress(handler: () => void, isAutoHide = true) {
    return this.with({onPress: this._prepareCallback(handler, isAutoHide)});
  }

  onPressTitle(onPressTitle: string) {
    return this.with({onPressTitle});
  }

  onView(handler: () => void, isAutoHide = true) {
    return this.with({onView: this._prepareCallback(handler, isAutoHide)});
  }

  onCancel(handler: () => void, isAutoHide = true) {
    return this.with({onCancel: this._prepareCallback(handler, isAutoHide)});
  }

  onRetry(handler: () => void, isAutoHide = true) {
    return this.with({onRetry: this._prepareCallback(handler, isAutoHide)});
  }

  show() {
    // The minimal duration counts from here, so showing the message again restarts it.
    if (this.props.minimalDuration) this.startTime = Date.now();
    this._showInner(this._generateParams());
    return this;
  }

  hide() {
    const {minimalDuration} = this.props;
    // With 3 seconds and a start at 10000, a call at 11000 leaves 2000 ms to wait, and one at
    // 14000 gives -1000, which hides at once. A message that was never shown has no start time and
    // gives 0.
    const remaining = this.startTime && minimalDuration ? this.startTime + minimalDuration * 1000 - Date.now() : 0;
    if (remaining > 0) setTimeout(() => this._hideInner(), remaining);
    else this._hideInner();
    return this;
  }

  /**
   * Subclasses that support updating must override this.
   */
  update(): this {
    throw new Error('implement me!');
  }

  getUUID() {
    return this.uuid;
  }

  isOngoing() {
    return this.props.isOngoing;
  }

  getAndroidLocalNotification() {
    return this.androidLocalNotification;
  }

  /**
   * Default colors, which exist only for the thick bar.
   */
  _getStyle(): {backgroundColor?: string; fontColor?: string} {
    if (this.props.layout !== NOTIFICATION.LAYOUT._THICK_BAR) return {};
    return {backgroundColor: Colors.BLUE._NAVY, fontColor: Colors.WHITE._ONE};
  }

  _getLayout() {
    return this.props.layout;
  }

  /**
   * Handles just the two layouts for the navigation bar. For another layout, or none, the lookup
   * gives undefined and nothing is shown, so subclasses have to cover those.
   */
  _showInner(params: InAppNotificationParams) {
    const statusBar = {
      [NOTIFICATION.LAYOUT._NAV_BAR_DARK]: DESIGN.STATUS_BAR._DARK,
      [NOTIFICATION.LAYOUT._NAV_BAR_LIGHT]: DESIGN.STATUS_BAR._LIGHT,
    }[this.props.layout ?? ''];
    if (statusBar) this.uuid = showNavBarMessage({...params, statusBar});
  }

  /**
   * `hide` always ends here, perhaps after a delay, so a subclass whose messages can be hidden
   * must override it.
   */
  _hideInner() {
    throw new Error('implement me!');
  }

  _generateParams(): InAppNotificationParams {
    // Written into `props`, so the type is fixed by the first `show`, even if the scheme changes
    // later.
    this.props.type ??= this.props.scheme;
    this._setStyle();
    // `isMomentary` carries the duration, not a boolean: a number of seconds, null for a constant
    // message, or undefined if none was set.
    return {...this.props, textStyle: {color: this.props.fontColor}, isMomentary: this.props.duration};
  }

  /** Keeps the colors that the caller has set. */
  _setStyle() {
    const {backgroundColor, fontColor} = this._getStyle();
    this.props.backgroundColor ??= backgroundColor;
    this.props.fontColor ??= fontColor;
  }

  _hasActions() {
    const {onPress, onView, onCancel, onRetry} = this.props;
    return Boolean(onPress || onView || onCancel || onRetry);
  }

  /**
   * Hides before calling the handler, so that a message shown by the handler isn't the one that
   * gets hidden.
   */
  _prepareCallback(handler: () => void, isAutoHide: boolean) {
    if (!isAutoHide) return handler;
    return () => {
      hideInAppNotification();
      handler();
    };
  }

  private with(fields: Partial<InAppNotificationProps>) {
    // A field passed as undefined also overwrites the earlier value.
    Object.assign(this.props, fields);
    return this;
  }
}
