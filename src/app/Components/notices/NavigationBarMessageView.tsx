import {StyleSheet} from 'react-native';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import type {InAppNotificationParams} from '@/navigation/InAppNotificationProps';
import type {Options} from '@/platform/navigation/types';
import {BaseNotificationView, type NotificationViewProps} from '@/src/app/Components/notices/BaseNotificationView';
import {QNText} from '@/src/app/Components/texts/QNText';

type NavigationBarMessageProps = NotificationViewProps & Pick<InAppNotificationParams, 'text' | 'isMomentary'>;

export class NavigationBarMessageView extends BaseNotificationView<NavigationBarMessageProps> {
  static options: Options = {statusBar: {style: 'light'}};

  componentDidMount() {
    super.componentDidMount();
    const {isMomentary} = this.props;
    if (typeof isMomentary === 'number') this.dismissAfter(isMomentary);
  }

  _getDismissEventName() {
    return EVENT.NAVIGATION_BAR_MESSAGE._HIDE;
  }

  _getWrapperStyle() {
    // Calculated late, because the status bar is measured after the app has started.
    const height = SCREEN._NAV_BAR_HEIGHT + (SCREEN._STATUS_BAR_HEIGHT ?? 0);
    return [styles.bar, {height}];
  }

  _innerRender() {
    return <QNText style={styles.text}>{this.props.text}</QNText>;
  }
}

const styles = StyleSheet.create({
  bar: {width: '100%', justifyContent: 'flex-end', backgroundColor: Colors.BLUE._NAVY},
  text: {
    marginBottom: 11,
    marginHorizontal: 14,
    textAlign: 'center',
    fontWeight: '500',
    fontSize: 16,
    lineHeight: 20,
    color: Colors.WHITE._ONE,
  },
});
