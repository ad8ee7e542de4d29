/*
 * Draws a one-line notification strip whose height depends on the device. The shown text is kept
 * in state because it has two sources: the `data` prop and an event that replaces the text of the
 * strip with a given `uuid`. Whichever came last is shown.
 */
import {StyleSheet} from 'react-native';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {DeviceInfoController} from '@/core/DeviceInfoController';
import type {InAppNotificationProps} from '@/navigation/InAppNotificationProps';
import type {Options} from '@/platform/navigation/types';
import {BaseNotificationView, type NotificationViewProps} from '@/src/app/Components/notices/BaseNotificationView';
import {QNText} from '@/src/app/Components/texts/QNText';

type StripData = Pick<InAppNotificationProps, 'text' | 'duration' | 'isStatic' | 'backgroundColor' | 'uuid'>;

interface StatusBarNotificationProps extends NotificationViewProps {
  data: StripData;
}

/** Its text pulses unless it is static. */
export class StatusBarNotificationView extends BaseNotificationView<StatusBarNotificationProps, {text: string}> {
  static options: Options = {
    statusBar: {visible: !SCREEN._IS_IPHONE_X, drawBehind: false, backgroundColor: Colors._TRANSPARENT},
  };

  constructor(props: StatusBarNotificationProps) {
    super(props);
    // Spreads the state that the base class may have set, so that adding `text` doesn't drop it.
    this.state = {...this.state, text: props.data.text ?? ''};
  }

  componentDidMount() {
    super.componentDidMount();
    this.addListener(EVENT.STATUS_BAR._REPLACE_TEXT, this.replaceText);
    // Without a duration, or with 0, no dismissal is scheduled here.
    if (this.props.data.duration) this.dismissAfter(this.props.data.duration);
  }

  componentDidUpdate(previous: StatusBarNotificationProps) {
    const {data} = this.props;
    // Compares by identity: a render with the same `data` object keeps a text that came by event,
    // while a new object overwrites it.
    if (data !== previous.data) this.setStateWrapper({text: data.text ?? ''});
  }

  replaceText = ({uuid, text}: {uuid?: string; text: string}) => {
    // The first check matters when neither side has a `uuid`, as two undefined values would
    // otherwise match.
    if (uuid && uuid === this.props.data.uuid) this.setStateWrapper({text});
  };

  _getDismissEventName() {
    return EVENT.IN_APP_NOTIFICATION._STATUS_BAR;
  }

  _getWrapperStyle() {
    return [
      styles.strip,
      {height: heightOfStrip(), backgroundColor: this.props.data.backgroundColor ?? Colors._QUILLNEST},
    ];
  }

  _innerRender() {
    // A static strip spreads `false`, which adds no props.
    const pulse = {animation: 'fadeIn', duration: 600, iterationCount: 'infinite', isAlternating: true} as const;
    return (
      <QNText {...(!this.props.data.isStatic && pulse)} numberOfLines={1} style={styles.text}>
        {this.state.text}
      </QNText>
    );
  }
}

function heightOfStrip() {
  // Checked first, so that 70 wins if `_IS_IPHONE_X` is true as well.
  if (DeviceInfoController.getHasDynamicIslandsWrapper()) return 70;
  // A status bar of 20 gives 20 * 7 / 4 = 35. An unknown height counts as 0 and gives the minimum,
  // 24.
  return SCREEN._IS_IPHONE_X ? 50 : Math.max(((SCREEN._STATUS_BAR_HEIGHT ?? 0) * 7) / 4, 24);
}

const styles = StyleSheet.create({
  strip: {width: '100%', justifyContent: 'flex-end'},
  text: {
    marginBottom: 2,
    marginHorizontal: 14,
    textAlign: 'center',
    fontWeight: '500',
    fontSize: 14,
    lineHeight: 17,
    color: Colors.WHITE._ONE,
  },
});
