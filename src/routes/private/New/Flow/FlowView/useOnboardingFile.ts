/*
 * Gives a sample file's title bar its ways out and its test sending. Both ways out go through
 * `leave`, which tracks the tap, ends the load timing and opens the setup guide. Sending a test
 * keeps the screen open and can tick off a step of that guide. The ids come from the settings
 * context, while the onboarding flag comes from the screen's data.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {SetupGuideStepsKeys} from '@/constants/SetupGuideStepsKeys';
import {LoginNavigation} from '@/controllers/Login/LoginNavigation';
import {setItemCompleted} from '@/controllers/SetupGuide/setItemCompleted';
import {SmartFileLoadTiming} from '@/controllers/SmartFileBuilder/SmartFileLoadTiming';
import {FlowAnalyticsEvents, FlowAnalyticsEventTypes} from '@/controllers/SmartFiles/flowAnalytics';
import type {SmartFileScreenData} from '@/controllers/SmartFiles/SmartFileScreenData';
import {sendTestFlow} from '@/controllers/SmartFiles/sendTestFlow';
import {AnalyticsController} from '@/core/AnalyticsController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {withLoadingOverlay} from '@/navigation/withLoadingOverlay';
import {useFlowSettings} from './FlowSettingsContext';

/** The actions in the title bar of a new member's sample file. “Skip” and the back button both open the setup guide. */
export function useOnboardingFile({isOnboarding = false, flowAnalyticsParams}: SmartFileScreenData) {
  const {flowId, componentId} = useFlowSettings().flowSettings;

  const leave = (type: string, action: string, properties: Record<string, string>) => {
    QNAnalyticsController.newTrackWithProperties(type, action, properties);
    // The timing ends here even if the file is still loading, since the member can leave at any
    // point.
    SmartFileLoadTiming.stopLoadingSmartFileTimeout(flowId, flowAnalyticsParams);
    // Not awaited, so the press handler returns at once while the overlay covers the wait.
    void withLoadingOverlay('The setup guide', () => LoginNavigation.openSetupGuide(componentId));
  };

  return {
    skipOnPress: () => leave(ANALYTICS_EVENT_NAMES._TAPPED, 'skip_template', {page: 'onboarding_builder'}),
    onCloseOnboardingCustomizedTemplate: () =>
      leave(ANALYTICS_EVENT_NAMES._ACTION, 'close_customized_template', {
        page: 'your_personalized_template',
        source: 'onboarding',
      }),

    // Also works outside onboarding: the source is then 'builder', and the setup guide stays as it
    // is.
    async sendTestFlowOnPress() {
      const source = isOnboarding ? 'onboarding' : 'builder';
      QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'send_test', {
        page: 'onboarding_builder',
        source,
      });
      AnalyticsController.log(FlowAnalyticsEventTypes.action(FlowAnalyticsEvents.previewFlow()));
      const isSent = await sendTestFlow(flowId, isOnboarding);
      // The step counts as done only after `sendTestFlow` reports success, so a test that wasn't
      // sent leaves it open. The caller doesn't wait for the guide to be updated.
      if (isSent && isOnboarding) void setItemCompleted(SetupGuideStepsKeys.SEND_TEST_FILE);
    },
  };
}
