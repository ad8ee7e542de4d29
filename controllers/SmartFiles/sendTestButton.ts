/*
 * Describes a top bar button as an id and a component with its props. A press sends the test file
 * and logs the press.
 */
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {AnalyticsController} from '@/core/AnalyticsController';
import {PublicRoutes} from '@/navigation/RouteNames';
import {FlowAnalyticsEvents, FlowAnalyticsEventTypes} from './flowAnalytics';
import {sendTestFlow} from './sendTestFlow';

/** The button in the top bar of both previews of a file. */
export const sendTestButton = (flowId: string) => ({
  id: Screens.NEW.FLOW.PREVIEW._SEND_TEST_FLOW_BUTTON,
  component: {
    name: PublicRoutes.NavBarButton,
    passProps: {
      buttonText: 'SEND TEST',
      testID: TestIds.FLOW.BUILDER._PREVIEW_FLOW_BUTTON,
      // The log doesn't wait for the sending, so failed attempts count too. `sendTestFlow` shows
      // its own notice if the sending fails.
      onPress() {
        void sendTestFlow(flowId);
        AnalyticsController.log(FlowAnalyticsEventTypes.action(FlowAnalyticsEvents.previewFlow()));
      },
    },
  },
});
