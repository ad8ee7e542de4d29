import {NOTIFICATION} from '@/constants/AppConstants/NOTIFICATION';
import {Colors} from '@/constants/Colors';
import {BaseInAppNotification} from '@/navigation/BaseInAppNotification';
import {hideInAppNotification} from '@/navigation/hideInAppNotification';
import {InAppNotificationController2} from '@/navigation/InAppNotificationController2';
import type {InAppNotificationParams} from '@/navigation/InAppNotificationProps';

const {LAYOUT, SCHEME} = NOTIFICATION;

/** A message as a bar at the top, on both platforms: with actions a thick one, without a strip. */
export class OverlayInAppNotification extends BaseInAppNotification {
  override _getStyle() {
    const style = super._getStyle();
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

  /** Goes up once, and takes the place of the message on the screen. */
  override _showInner(params: InAppNotificationParams) {
    super._showInner(params);
    if (this.uuid) return;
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
