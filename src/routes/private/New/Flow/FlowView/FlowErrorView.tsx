/*
 * Fills the screen with an apology when a file can't be shown, and logs that this happened.
 * `FlowViews` shows it when `screen.isFlowValid()` is false. The alert role and the assertive live
 * region let screen readers announce the text without the member having to find it.
 */
import {StyleSheet, View} from 'react-native';
import {FlowAnalyticsEvents, FlowAnalyticsEventTypes} from '@/controllers/SmartFiles/flowAnalytics';
import {AnalyticsController} from '@/core/AnalyticsController';
import {SvgImage} from '@/platform/svg';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import brokenFile from '@/src/assets/illustrations/error-file.svg';

export function FlowErrorView() {
  // Logged on mount and not in the render itself, so that drawing the page again doesn't count as
  // another error.
  useOnMount(() => AnalyticsController.log(FlowAnalyticsEventTypes.load(FlowAnalyticsEvents.flowError())));
  return (
    <View accessibilityRole="alert" accessibilityLiveRegion="assertive" style={styles.page}>
      <SvgImage source={brokenFile} width={220} height={168} />
      <PaperText style={[Typography.display24, styles.text]}>Sorry... It’s not you. It’s us.</PaperText>
      <PaperText style={[Typography.body18, styles.text]}>
        We aren’t exactly sure what it is, but we’ll investigate! We received an error report and we are on it.
      </PaperText>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, paddingHorizontal: 16},
  text: {textAlign: 'center'},
});
