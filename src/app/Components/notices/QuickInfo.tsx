import {StyleSheet, View} from 'react-native';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {BaseLightbox, type LightboxProps} from '@/src/app/Components/screens/BaseLightbox';
import {QNText} from '@/src/app/Components/texts/QNText';

interface QuickInfoProps extends LightboxProps {
  data: {
    text?: string;
    icon: string;
    /** In milliseconds. */
    timeout?: number;
    close?(): void;
  };
}

/** An icon in the middle of the screen, which disappears by itself. */
export class QuickInfo extends BaseLightbox<QuickInfoProps> {
  componentDidMount() {
    super.componentDidMount();
    setTimeout(() => this._close(), this.props.data.timeout || 2000);
  }

  _getAnalyticsPage() {
    return ANALYTICS_PAGES._QUICK_INFO;
  }

  _close() {
    this._dismiss();
  }

  _innerRender() {
    const {text, icon} = this.props.data;
    return (
      <View accessibilityRole="alert" accessibilityLiveRegion="assertive" style={styles.box}>
        <Icon name={icon} size={68} color={Colors.WHITE._ONE} />
        {text?.trim() ? <QNText style={styles.text}>{text}</QNText> : null}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  box: {
    width: 172,
    height: 172,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: '#000000cc',
    boxShadow: '0 15px 30px #0000004c',
  },
  text: {
    marginTop: 12,
    marginHorizontal: 8,
    textAlign: 'center',
    fontWeight: '500',
    fontSize: 20,
    lineHeight: 24,
    color: Colors.WHITE._ONE,
  },
});
