/*
 * Connects the feedback integration with the app. At the start it sets the package name and has
 * request details passed on to the reports; a session begins by itself only outside production. In
 * any build, a member can open the report form, and the setters attach the current screen and
 * member as attributes.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {FirebaseErrors} from '@/constants/FirebaseErrors';
import {feedback} from '@/platform/integrations/feedback';
import {ApiKeys} from './ApiKeys';
import {DeviceInfoController} from './DeviceInfoController';
import {FirebaseController} from './FirebaseController';
import {Globals} from './Globals';
import {QNAnalyticsController} from './QNAnalyticsController';
import {reportExchangesTo} from './restTransfer';

/**
 * Read at each use, because the keys may not be there yet when this module loads. The token is
 * then an empty string.
 */
const testFairyToken = () => ApiKeys.getApiKeysWrapper()?.TEST_FAIRY_TOKEN ?? '';

/** Problem reports that members send. */
export const TestFairyController = {
  /** The reports contain the method, path, status and duration of requests, but never their content. */
  startTestFairy() {
    TestFairyController.setPackageName(DeviceInfoController.getBundleIdWrapper());
    reportExchangesTo(feedback.addExchange);
    if (!Globals.IS_PROD_ENV) TestFairyController.begin();
  },

  begin: () => feedback.begin(testFairyToken()),

  async reportAnIssue() {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'report_an_issue', {});
    // In production, a report also leaves an entry among the recorded errors.
    if (Globals.IS_PROD_ENV) {
      FirebaseController.firebaseRecordError('testfairy report', FirebaseErrors._TESTFAIRY_REPORT);
    }
    await feedback.openForm(testFairyToken());
  },

  setAttribute: feedback.setAttribute,
  setScreenName: (name: string) => feedback.setAttribute('screen', name),
  // A missing id is written as an empty string, so it replaces the id of the previous member.
  setUserId: (id?: string | null) => feedback.setAttribute('user', id ?? ''),
  setUserEmail: (email?: string | null) => feedback.setAttribute('email', email ?? ''),
  setPackageName: (name: string) => feedback.setAttribute('Package', name),
};
