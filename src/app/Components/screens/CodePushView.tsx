/*
 * Shows a page with a fixed message and a progress indicator, and reports its start to analytics.
 * It neither starts nor follows an installation: `duration` is handed on to `PendingView` as it
 * is, and nothing in the class reacts when that time is over.
 */
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {PROGRESS_CIRCLE} from '@/constants/AppConstants/PROGRESS_CIRCLE';
import {Colors} from '@/constants/Colors';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {PendingView} from '@/src/app/Components/motion/PendingView';
import {BaseScreen, type ScreenProps} from '@/src/app/Components/screens/BaseScreen';

interface CodePushViewProps extends ScreenProps {
  duration?: number;
}

/** Tells the member that an update of the app's JavaScript is being installed. No code opens this screen yet. */
export class CodePushView extends BaseScreen<CodePushViewProps> {
  constructor(props: CodePushViewProps) {
    super(props);
    QNAnalyticsController.startScreen('Code Push View');
  }

  _getAnalyticsPage() {
    // The version in `BaseScreen` throws, so the tracking methods inherited from there need this
    // one.
    return ANALYTICS_PAGES._CODE_PUSH;
  }

  render() {
    return (
      <View style={styles.page}>
        <PendingView
          message="OMG"
          details="Optimizing your app"
          progressType={PROGRESS_CIRCLE}
          duration={this.props.duration}
          pendingType="optimizing"
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({page: {flex: 1, justifyContent: 'center', backgroundColor: Colors.WHITE._THREE}});
