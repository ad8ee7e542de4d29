import {Pressable, StyleSheet, View} from 'react-native';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {MESSAGE_BAR} from '@/constants/AppConstants/MESSAGE_BAR';
import {NOTIFICATION} from '@/constants/AppConstants/NOTIFICATION';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {DeviceInfoController} from '@/core/DeviceInfoController';
import type {InAppNotificationParams} from '@/navigation/InAppNotificationProps';
import {Icon} from '@/src/app/Components/images/Icon';
import {BaseNotificationView, type NotificationViewProps} from '@/src/app/Components/notices/BaseNotificationView';
import {QNText} from '@/src/app/Components/texts/QNText';
import {messageBarLooks} from './messageBarLooks';

type MessageBarProps = NotificationViewProps &
  Pick<
    InAppNotificationParams,
    'text' | 'type' | 'scheme' | 'isMomentary' | 'onPress' | 'onView' | 'onRetry' | 'onCancel'
  >;

const HEIGHT = 56;
const TYPES_TO_VIEW: unknown[] = [MESSAGE_BAR._CREATION, MESSAGE_BAR._INQUIRY, MESSAGE_BAR._PAYMENT_PAID];

export class MessageBarView extends BaseNotificationView<MessageBarProps> {
  componentDidMount() {
    super.componentDidMount();
    const {isMomentary} = this.props;
    if (typeof isMomentary === 'number') this.dismissAfter(isMomentary);
  }

  _getDismissEventName() {
    return EVENT.MESSAGE_BAR._HIDE;
  }

  _getWrapperStyle() {
    return styles.bar;
  }

  _isInteractable() {
    const {type, onPress, onView, onRetry, onCancel} = this.props;
    return TYPES_TO_VIEW.includes(type) || !!(onPress || onView || onRetry || onCancel);
  }

  _innerRender() {
    const {text, type = ''} = this.props;
    const look = messageBarLooks[type];
    return (
      <>
        <View style={[styles.line, {height: heightOfBar(), backgroundColor: look?.lineColor}]} />
        <View style={styles.message}>
          <QNText numberOfLines={2} style={[styles.text, {fontSize: look?.fontSize}]}>
            {text}
          </QNText>
        </View>
        <View style={styles.actions}>{this.renderActions()}</View>
      </>
    );
  }

  private renderActions() {
    const {scheme, onPress, onView, onRetry, onCancel} = this.props;
    switch (scheme) {
      case NOTIFICATION.SCHEME._SUCCESS:
      case MESSAGE_BAR._SUCCESS:
        return this._isInteractable() ? <ViewAction color={Colors._QUILLNEST} onPress={onPress} /> : null;
      case NOTIFICATION.SCHEME._ERROR:
      case MESSAGE_BAR._FAILURE:
        return (
          <>
            {onRetry ? <SignAction sign="retry" label="Try again" onPress={onRetry} /> : null}
            {onView ? <ViewAction color={Colors.BLACK._TWO} onPress={onView} /> : null}
            {onCancel ? <SignAction sign="close" label="Close" onPress={onCancel} /> : null}
          </>
        );
      case NOTIFICATION.SCHEME._INFO:
      case MESSAGE_BAR._INFO:
        return (
          <>
            {onView ? <ViewAction color={Colors._QUILLNEST} onPress={onView} /> : null}
            {onCancel ? <SignAction sign="close" label="Close" onPress={onCancel} /> : null}
          </>
        );
      default:
        return null;
    }
  }
}

/** Calculated late, because the status bar is measured after the app has started. */
function heightOfBar() {
  if (DeviceInfoController.getHasDynamicIslandsWrapper()) return 124;
  return SCREEN._IS_IPHONE_X ? 94 : HEIGHT + (SCREEN._STATUS_BAR_HEIGHT ?? 0);
}

const ViewAction = ({color, onPress}: {color: string; onPress?(): void}) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({pressed}) => [styles.action, pressed && styles.pressed]}
  >
    <QNText style={[styles.view, {color}]}>VIEW</QNText>
  </Pressable>
);

const SignAction = ({sign, label, onPress}: {sign: string; label: string; onPress(): void}) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
    style={({pressed}) => [styles.action, pressed && styles.pressed]}
  >
    <Icon name={sign} color={Colors.BLACK._TWO} />
  </Pressable>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    width: '100%',
    backgroundColor: Colors.WHITE._ONE,
    boxShadow: '0 4px 16px rgba(0, 18, 71, 0.16)',
  },
  line: {width: 4},
  message: {flex: 1, height: HEIGHT, marginLeft: 10, justifyContent: 'center'},
  text: {lineHeight: 22, color: Colors.BLACK._TWO},
  actions: {flexDirection: 'row', alignItems: 'center', height: HEIGHT, paddingRight: 6},
  action: {minWidth: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
  pressed: {opacity: 0.6},
  view: {fontSize: 16, lineHeight: 22, fontWeight: '500'},
});
