/*
 * Picks the Android form of a message when it is shown and remembers what is needed to change or
 * hide it later. An ongoing message is known by its uuid and can be displayed again under it,
 * while a snackbar is known by its record.
 */
import {Colors} from '@/constants/Colors';
import {Log} from '@/core/Log';
import {Uuid} from '@/core/Uuid';
import {BaseInAppNotification} from '@/navigation/BaseInAppNotification';
import type {InAppNotificationParams, InAppNotificationProps} from '@/navigation/InAppNotificationProps';
import {hideOngoingNotificationAndroid, showOngoingNotificationAndroid} from '@/navigation/ongoingNotification';
import {hideSnackbarAndroid, type SnackbarRecord, showSnackbarAndroid} from '@/navigation/snackbar';

/** A message as Android shows it: a snackbar, an ongoing system notification, or a bar over the top bar. */
export class InAppNotification extends BaseInAppNotification {
  private snackbar?: SnackbarRecord;

  /**
   * Before the first `show()` there is no uuid, so new props are only kept and nothing is
   * displayed.
   */
  override update() {
    if (this.props.isOngoing && this.props.uuid) this.showOngoing();
    return this;
  }

  override _getStyle() {
    const style = super._getStyle();
    return style.backgroundColor ? style : {backgroundColor: Colors.BLUE._NAVY, fontColor: Colors._QUILLNEST};
  }

  override _showInner(params: InAppNotificationParams) {
    super._showInner(params);
    // Stops a second `show()` of an upload, whose id was set by the first.
    if (this.uuid) return;
    if (!this.props.isOngoing) {
      this.snackbar = showSnackbarAndroid(this._generateSnackbarParams());
      return;
    }
    this.uuid = Uuid.generateJobId();
    this.props.uuid = this.uuid;
    this.showOngoing();
  }

  override _hideInner() {
    // The record limits hiding to this message, so one that has replaced it stays.
    if (this.props.isOngoing && this.props.uuid) void hideOngoingNotificationAndroid(this.props.uuid);
    else if (this.snackbar) hideSnackbarAndroid(this.snackbar);
  }

  /** A snackbar has only one button. If the message can be retried, that is RETRY. */
  _generateSnackbarParams(): InAppNotificationProps {
    const {props} = this;
    props.type ??= props.scheme;
    this._setStyle();
    // Changes the message's own props. Retry wins over view and replaces any duration, so even a
    // constant error leaves after 6 seconds.
    if (props.onRetry) Object.assign(props, {onPress: props.onRetry, onPressTitle: 'RETRY', duration: 6});
    else if (props.onView) Object.assign(props, {onPress: props.onView, onPressTitle: 'VIEW'});
    return props;
  }

  private showOngoing() {
    this.androidLocalNotification = showOngoingNotificationAndroid(this.props);
    // Only logs: whoever awaits the stored promise still gets the error.
    this.androidLocalNotification.catch(error => Log.error('The progress of an upload could not be shown', error));
  }
}
