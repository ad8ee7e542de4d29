/*
 * Passes the device, the member's account and certain actions to the fraud detection service.
 * `init` only remembers the device id, and `startFraudDetection` fetches the id itself, so neither
 * needs the other to have run.
 */
import {fraudCheck} from '@/platform/integrations/fraudCheck';
import {ApiKeys} from './ApiKeys';
import {Log} from './Log';
import {withInstance} from './withInstance';

type FraudAction = 'APP_PAUSE' | 'ACCOUNT_LOGIN' | 'ACCOUNT_LOGOUT' | 'ACCEPTED_TOS';

let knownDeviceId: string | undefined;

export const FraudController = withInstance({
  async init() {
    knownDeviceId = await fraudCheck.deviceId();
  },

  /** Undefined until the fraud detection service has returned the id. A login doesn't wait for it. */
  getDeviceUID: () => knownDeviceId,

  async startFraudDetection() {
    const key = ApiKeys.getApiKeysWrapper()?.FORTER_API_KEY;
    // Without a key the service isn't started, and nothing is reported.
    if (!key) return;
    const deviceId = await fraudCheck.deviceId();
    Log.log('Got device ID: ', deviceId);
    fraudCheck.start(key, deviceId);
  },

  setAccountId(userId?: string | null) {
    // A missing or empty id is skipped instead of being sent as an account.
    if (userId) fraudCheck.setAccount(userId, 'MERCHANT');
  },

  trackAction(action: FraudAction) {
    void fraudCheck.track(action);
  },
});
