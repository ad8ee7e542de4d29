import {fraudCheck} from '@/platform/services/fraudCheck';
import {ApiKeys} from './ApiKeys';
import {Log} from './Log';

type FraudAction = 'APP_PAUSE' | 'ACCOUNT_LOGIN' | 'ACCOUNT_LOGOUT' | 'ACCEPTED_TOS';

/** Tells the fraud check what is done on this device. */
export class FraudController {
  static readonly instance = new FraudController();

  private deviceId?: string;

  async init() {
    this.deviceId = await fraudCheck.deviceId();
  }

  /** Absent until the check has answered: a login does not wait for it. */
  getDeviceUID() {
    return this.deviceId;
  }

  static async startFraudDetection() {
    const key = ApiKeys.getApiKeysWrapper()?.FORTER_API_KEY;
    if (!key) return;
    const deviceId = await fraudCheck.deviceId();
    Log.log('Got device ID: ', deviceId);
    fraudCheck.start(key, deviceId);
  }

  static setAccountId(userId?: string | null) {
    if (userId) fraudCheck.setAccount(userId, 'MERCHANT');
  }

  static trackAction(action: FraudAction) {
    void fraudCheck.track(action);
  }
}
