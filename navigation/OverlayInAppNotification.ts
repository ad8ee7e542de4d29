/*
 * Turns the props of one message into colours and a layout, and has the controller open, hide or
 * rewrite the matching bar. `_showInner` keeps the returned id in `uuid`, which marks the message
 * as opened and tells `update` which bar to change. The layout is worked out from the props at
 * each call, so hiding reaches the bar that was opened only while the layout and buttons stay the
 * same.
 */
import {NOTIFICATION} from '@/constants/AppConstants/NOTIFICATION';
import {Colors} from '@/constants/Colors';
import {BaseInAppNotification} from '@/navigation/BaseInAppNotification';
import {hideInAppNotification} from '@/navigation/hideInAppNotification';
import {InAppNotificationController2} from '@/navigation/InAppNotificationController2';
import type {InAppNotificationParams} from '@/navigation/InAppNotificationProps';

const {LAYOUT, SCHEME} = NOTIFICATION;

/** A message at the top of the screen, on both platforms: a thick bar if it has buttons, or else a thin one. */
export class OverlayInAppNotification extends BaseInAppNotification {
  override _getStyle() {
    const style = super._getStyle();
    // A background from the base class wins, and the scheme is then ignored.
    if (style.backgroundColor) return style;
    const {scheme, duration} = this.props;
    const infoColor = duration ? Colors.BLACK._ONE : Colors._QUILLNEST;
    const backgrounds: Record<string, string> = {
      [SCHEME._INFO]: infoColor,
      [SCHEME._ERROR]: Colors._QUILLNEST_RED,
      [SCHEME._SUCCESS]: Colors._QUILLNEST,
    };
    return {backgroundColor: backgrounds[scheme], fontColor: Colors.WHITE._ONE};
  }

  override _getLayout() {
    return this.props.layout ?? (this._hasActions() ? LAYOUT._THICK_BAR : LAYOUT._STATUS_BAR);
  }

  /** Shows the message, in place of the current one. A second call does nothing. */
  override _showInner(params: InAppNotificationParams) {
    super._showInner(params);
    if (this.uuid) return;
    // Has to come before the new bar opens: it names no message, so later it could hide the new
    // one.
    hideInAppNotification();
    this.uuid =
      this._getLayout() === LAYOUT._THICK_BAR
        ? InAppNotificationController2.showThickBarMessageIOS(params)
        : InAppNotificationController2.showStatusBarMessageIOS(params);
  }

  override _hideInner() {
    if (this._getLayout() === LAYOUT._THICK_BAR) InAppNotificationController2.hideThickBarIOS();
    else InAppNotificationController2.hideStatusBarIOS();
  }

  override _prepareCallback(handler: () => void, isAutoHide: boolean) {
    if (!isAutoHide) return handler;
    // Hides first, so that a message shown by `handler` comes after the hiding.
    return () => {
      this.hide();
      handler();
    };
  }

  override update() {
    const {text = ''} = this.props;
    if (this.uuid && this._getLayout() === LAYOUT._STATUS_BAR) {
      InAppNotificationController2.replaceStatusBarText(this.uuid, text);
    }
    return this;
  }
}
