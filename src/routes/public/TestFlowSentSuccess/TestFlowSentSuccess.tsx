import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {EntityUINames} from '@/constants/EntityUINames';
import {TestIds} from '@/constants/TestIds';
import {AppEventBus} from '@/core/AppEventBus';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {loadedLater} from '@/src/app/Components/loadedLater';
import {PaperText} from '@/src/app/Components/PaperText';
import {QNActionButton} from '@/src/app/Components/QNActionButton';
import {Typography} from '@/src/app/Components/Typography';
import {UltraActionSheet} from '@/src/app/Components/UltraActionSheet';
import {useOneAnswer} from '@/src/app/Components/useOneAnswer';
import {useOnMount} from '@/src/app/Components/useOnMount';
import {useUltraActionSheet} from '@/src/app/Components/useUltraActionSheet';

interface TestFlowSentSuccessProps {
  componentId: string;
  data: {isOnboarding: boolean};
}

/** As heavy as several screens, so the words do not wait for it. */
const SuccessAnimation = loadedLater(() => import('./SuccessAnimation').then(module => module.SuccessAnimation));

const TITLE = 'Your test file was emailed!';
const PAGE = 'your_personalized_template';
const track = (type: string, properties = {}) =>
  QNAnalyticsController.newTrackWithProperties(type, 'customized_template_check_inbox', {page: PAGE, ...properties});

/** Tells where the test file is. However it is closed, the open file hears of it. */
export function TestFlowSentSuccess({componentId, data: {isOnboarding}}: TestFlowSentSuccessProps) {
  const {actionSheetRef} = useUltraActionSheet();
  useOnMount(() => track(ANALYTICS_EVENT_NAMES._LOAD));
  const leave = useOneAnswer(() => NavigationAdapter.dismissOverlay(componentId))(() => {
    track(ANALYTICS_EVENT_NAMES._ACTION, {source: isOnboarding ? 'onboarding' : 'builder'});
    AppEventBus.syncEmit(EVENT.FLOW._SEND_TEST_FLOW_BUTTON, {componentId});
  });
  return (
    <UltraActionSheet actionSheetRef={actionSheetRef} onClose={leave} accessibilityLabel={TITLE}>
      <View style={styles.body}>
        <View style={styles.animation}>
          <SuccessAnimation />
        </View>
        <PaperText accessibilityRole="header" style={Typography.title20}>
          {TITLE}
        </PaperText>
        <PaperText style={[Typography.body18, styles.text]}>
          {`Check your inbox and experience the magic of using ${EntityUINames.SMART_FILES_MANY}.`}
        </PaperText>
        <QNActionButton
          size="large"
          text="OK, GOT IT"
          onPress={leave}
          testID={TestIds.FLOW.BUILDER._SEND_TEST_FLOW_SUCCESS_SCREEN_GOT_IT_BUTTON}
        />
      </View>
    </UltraActionSheet>
  );
}

const styles = StyleSheet.create({
  body: {alignItems: 'center', gap: 12, paddingHorizontal: 24, paddingBottom: 24},
  animation: {width: 180, height: 180},
  text: {textAlign: 'center', marginBottom: 8},
});
