import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmDateCalcInfo} from './NonRealmDateCalcInfo';

export class NonRealmDateCalcInfoManager extends NonRealmBaseManager<NonRealmDateCalcInfo> {
  static readonly instance = new NonRealmDateCalcInfoManager();
  readonly MODEL_NAME = 'NonRealmDateCalcInfo';

  getModelWrapper() {
    return NonRealmDateCalcInfo;
  }
}
