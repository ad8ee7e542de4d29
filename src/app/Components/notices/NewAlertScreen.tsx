import {type LayoutChangeEvent, StyleSheet, View} from 'react-native';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {Colors} from '@/constants/Colors';
import {AlertHeightCache} from '@/navigation/AlertHeightCache';
import type {AlertAction, AlertData} from '@/navigation/showAlertViewSheet';
import type {ButtonTheme} from '@/src/app/Components/buttons/actionButton/getStylesByTheme';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {BaseLightbox, type LightboxProps} from '@/src/app/Components/screens/BaseLightbox';
import {BottomInset} from '@/src/app/Components/screens/BottomInset';
import {QNText} from '@/src/app/Components/texts/QNText';

interface NewAlertProps extends LightboxProps {
  data: AlertData & LightboxProps['data'];
  /** 0 if the height hasn't been measured yet. */
  height: number;
}

const SHORT_LABEL = 12;
/** The height of the panel while its content isn't laid out yet. */
const EMPTY_HEIGHT = 64;

export class NewAlertScreen extends BaseLightbox<NewAlertProps> {
  private isAnswered = false;
  private isMeasured = this.props.height !== 0;

  _getAnalyticsPage() {
    return ANALYTICS_PAGES.ALERT._BASIC;
  }

  /** Only the first press counts. */
  private answer(action: AlertAction) {
    if (this.isAnswered) return;
    this.isAnswered = true;
    action.onPress?.();
    this._dismiss();
  }

  private keepHeight = ({nativeEvent: {layout}}: LayoutChangeEvent) => {
    if (this.isMeasured || layout.height === EMPTY_HEIGHT) return;
    this.isMeasured = true;
    AlertHeightCache.setHeightByKey(this.props.data, layout.height);
  };

  _innerRender() {
    const {title, subtitle, actions} = this.props.data;
    const isRow = actions.length === 2 && actions.every(({label}) => label.length < SHORT_LABEL);

    return (
      <View style={styles.screen}>
        <View
          role="alertdialog"
          aria-modal
          aria-label={title || subtitle}
          onLayout={this.isMeasured ? undefined : this.keepHeight}
          style={styles.panel}
        >
          {title ? <QNText style={styles.title}>{title}</QNText> : null}
          {subtitle ? <QNText style={styles.subtitle}>{subtitle}</QNText> : null}
          <View style={[styles.actions, isRow && styles.row]}>
            {actions.slice(0, 2).map(action => (
              <QNActionButton
                key={action.label}
                text={action.label}
                theme={action.theme as ButtonTheme}
                size={isRow ? 'medium' : 'large'}
                onPress={() => this.answer(action)}
              />
            ))}
          </View>
          <BottomInset />
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  screen: {flex: 1, width: '100%', justifyContent: 'flex-end'},
  panel: {
    paddingTop: 30,
    paddingBottom: 34,
    borderTopLeftRadius: 5,
    borderTopRightRadius: 5,
    backgroundColor: Colors.WHITE._ONE,
  },
  title: {
    marginHorizontal: 20,
    textAlign: 'center',
    fontWeight: '500',
    fontSize: 18,
    lineHeight: 22,
    color: Colors.BLACK._TWO,
  },
  subtitle: {
    marginTop: 10,
    marginHorizontal: 20,
    textAlign: 'center',
    fontSize: 16,
    lineHeight: 22,
    color: Colors.BLACK._TWO,
  },
  actions: {marginTop: 30, marginHorizontal: 10, gap: 10},
  row: {flexDirection: 'row', justifyContent: 'space-between', gap: 0},
});
