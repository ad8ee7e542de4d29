/*
 * Sends the test file behind a loading screen, then shows either an error notice or a success
 * sheet. A failed sending is logged and becomes `false`, so callers needn't catch it.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {FlowController} from '@/model/controllers/FlowController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {notices} from '@/navigation/notices';
import {PublicRoutes} from '@/navigation/RouteNames';

/** Emails the file to the member, as a client would get it. Resolves with whether it was sent. */
export async function sendTestFlow(flowId: string, isOnboarding = false) {
  LoadingViewController.showLoading();
  // Only the sending is inside, so a later error from the report or the sheet isn't taken for a
  // failed sending.
  try {
    await FlowController.sendTestFlow(flowId);
  } catch (error) {
    Log.error('The test file was not sent', error);
    void notices.error('Failed sending test file');
    return false;
  } finally {
    // Runs after success and failure alike, and before the success sheet is opened.
    LoadingViewController.dismissLoading();
  }
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._SUCCESS, 'customized_template_send_test', {
    page: 'your_personalized_template',
    source: isOnboarding ? 'onboarding' : 'builder',
  });
  await ActionSheetPresenter.showActionSheetOverlay({screen: PublicRoutes.TestFlowSentSuccess}, {isOnboarding});
  return true;
}
