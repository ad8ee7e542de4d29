import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {PROGRESS_CIRCLE} from '@/constants/AppConstants/PROGRESS_CIRCLE';
import {SPINNER} from '@/constants/AppConstants/SPINNER';
import {Colors} from '@/constants/Colors';
import {ProgressCircle} from '@/src/app/Components/motion/ProgressCircle';
import {Spinner} from '@/src/app/Components/motion/Spinner';
import {BaseComponent} from '@/src/app/Components/screens/BaseComponent';
import {QNText} from '@/src/app/Components/texts/QNText';

export interface PendingViewProps {
  progressType?: number;
  size?: number | 'small' | 'large';
  /** The color of the spinner. */
  progressColor?: string;
  /** The color of the progress circle. */
  color?: string;
  pendingStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /** "B" shows `title` and `titleSecondLine` in place of `message`. */
  layout?: string;
  message?: string;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  titleSecondLine?: string;
  titleSecondLineStyle?: StyleProp<TextStyle>;
  details?: string;
  /** "optimizing" shows larger text. */
  pendingType?: string;
  /** The time in which the progress circle fills up, in milliseconds. */
  duration?: number;
}

interface PendingViewState {
  progress: number;
  indeterminate: boolean;
}

const STEPS = 100;

export class PendingView extends BaseComponent<PendingViewProps, PendingViewState> {
  state = {progress: 0, indeterminate: true};
  private timer?: ReturnType<typeof setInterval>;

  componentDidMount() {
    super.componentDidMount();
    const {progressType, duration} = this.props;
    if (progressType === PROGRESS_CIRCLE) {
      this.addListener(EVENT.PROGRESS._NEW_PROGRESS_HAS_BEEN_MADE, progress => this.updateProgress(progress));
    }
    if (duration) {
      this.setStateWrapper({indeterminate: false});
      this.timer = setInterval(() => this.fill(), Math.ceil(duration / STEPS));
    }
  }

  componentWillUnmount() {
    super.componentWillUnmount();
    clearInterval(this.timer);
  }

  updateProgress(progress: number) {
    this.setStateWrapper({progress, indeterminate: false});
  }

  private fill() {
    const progress = Math.min(Math.round((this.state.progress + 1 / STEPS) * STEPS) / STEPS, 1);
    this.updateProgress(progress);
    if (progress === 1) clearInterval(this.timer);
  }

  render() {
    return (
      <View style={[styles.page, this.props.style]}>
        {this.renderProgress()}
        {this.renderTexts()}
      </View>
    );
  }

  private renderProgress() {
    const {progressType = SPINNER, size, progressColor = Colors.WHITE._ONE, color = Colors.BLUE._THREE} = this.props;
    if (progressType === SPINNER) {
      return (
        <View style={[styles.spinner, this.props.pendingStyle]}>
          <Spinner size={typeof size === 'number' ? size : size === 'small' ? 14 : 35} color={progressColor} />
        </View>
      );
    }
    return (
      <ProgressCircle
        {...this.state}
        size={typeof size === 'number' ? size : undefined}
        color={color}
        showsText
        style={[this.props.layout === 'B' ? styles.circleB : styles.circleA, this.props.pendingStyle]}
      />
    );
  }

  private renderTexts() {
    const {layout, message, title, titleStyle, titleSecondLine, titleSecondLineStyle, details} = this.props;
    const isLarge = this.props.pendingType === 'optimizing';
    const detailsStyle = isLarge ? styles.largeDetails : layout === 'B' ? styles.detailsB : styles.detailsA;
    return (
      <>
        {layout === 'B' ? (
          <>
            <QNText style={[styles.title, titleStyle]}>{title}</QNText>
            {titleSecondLine ? <QNText style={[styles.title, titleSecondLineStyle]}>{titleSecondLine}</QNText> : null}
          </>
        ) : (
          <QNText style={isLarge ? styles.largeMessage : styles.message}>{message}</QNText>
        )}
        {details ? <QNText style={detailsStyle}>{details}</QNText> : null}
      </>
    );
  }
}

const white = {textAlign: 'center', color: Colors.WHITE._ONE} as const;

const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.WHITE._THREE},
  spinner: {marginBottom: 16},
  circleA: {marginBottom: 100},
  circleB: {marginBottom: 30},
  message: {textAlign: 'center', fontSize: 32, fontWeight: '400', lineHeight: 44, color: Colors.GREY._TWO},
  largeMessage: {...white, fontFamily: FONTS.PROXIMA_NOVA._BOLD, fontSize: 36, marginTop: -80},
  title: {...white, fontSize: 20, lineHeight: 28},
  detailsA: {...white, fontSize: 14, marginTop: 5},
  detailsB: {...white, fontSize: 14, lineHeight: 18, marginTop: 24},
  largeDetails: {textAlign: 'center', fontSize: 32, color: Colors.GREY._TWO, marginTop: 5},
});
