/*
 * Confirms that a test file was emailed, and reports to the analytics and the event bus. Opening
 * the sheet tracks a load event. The button and the sheet's own closing both go through leave,
 * which tracks the action, notifies listeners and dismisses the overlay.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {EntityUINames} from '@/constants/EntityUINames';
import {TestIds} from '@/constants/TestIds';
import {AppEventBus} from '@/core/AppEventBus';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {EmailedSheet} from './EmailedSheet';

interface TestFlowSentSuccessProps {
  componentId: string;
  data: {isOnboarding: boolean};
}

const PAGE = 'your_personalized_template';
/**
 * Adds the page to each event. Further properties are spread after it, so one called page would
 * replace it.
 */
const track = (type: string, properties = {}) =>
  QNAnalyticsController.newTrackWithProperties(type, 'customized_template_check_inbox', {page: PAGE, ...properties});

/** Sends an event to the open file, however the sheet is closed. */
export function TestFlowSentSuccess({componentId, data: {isOnboarding}}: TestFlowSentSuccessProps) {
  const {actionSheetRef} = useUltraActionSheet();
  useOnMount(() => track(ANALYTICS_EVENT_NAMES._LOAD));
  // The button and onClose can both fire for one closing. Sharing a single handler from
  // useSinglePress lets it treat them as one press; two separate handlers could report the same
  // closing twice.
  const leave = useSinglePress(() => NavigationAdapter.dismissOverlay(componentId))(() => {
    track(ANALYTICS_EVENT_NAMES._ACTION, {source: isOnboarding ? 'onboarding' : 'builder'});
    // Passes the id of this overlay along, so that a listener can tell which sheet the event came
    // from.
    AppEventBus.syncEmit(EVENT.FLOW._SEND_TEST_FLOW_BUTTON, {componentId});
  });
  return (
    <EmailedSheet
      actionSheetRef={actionSheetRef}
      title="Your test file was emailed!"
      subtitle={`Check your inbox and experience the magic of using ${EntityUINames.SMART_FILES_MANY}.`}
      buttonText="OK, GOT IT"
      buttonTheme="primary"
      testID={TestIds.FLOW.BUILDER._SEND_TEST_FLOW_SUCCESS_SCREEN_GOT_IT_BUTTON}
      onButtonPress={leave}
      onClose={leave}
    />
  );
}
