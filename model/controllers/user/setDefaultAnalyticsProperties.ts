/*
 * Identifies an undefined user to the analytics and still sends the versions and the microservice
 * name as properties. `afterLogout` changes only the text recorded in Firebase, not what the
 * analytics receive.
 */
import {DeviceInfoController} from '@/core/DeviceInfoController';
import {FirebaseController} from '@/core/FirebaseController';
import {Globals} from '@/core/Globals';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';

/** Resets the analytics to an anonymous user. */
export function setDefaultAnalyticsProperties(afterLogout: boolean) {
  FirebaseController.firebaseRecordError(`Setting default properties ${afterLogout ? 'after logout' : 'on start'}`);
  QNAnalyticsController.identifyUser(undefined, {
    xcode_version: DeviceInfoController.getVersionWrapper(),
    js_version: String(Globals.SCRIPT_VERSION),
    microservice: 'mobile',
  });
}
