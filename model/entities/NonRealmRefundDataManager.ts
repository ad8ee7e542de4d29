import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmRefundData} from './NonRealmRefundData';

export class NonRealmRefundDataManager extends NonRealmBaseManager<NonRealmRefundData> {
  static readonly instance = new NonRealmRefundDataManager();
  readonly MODEL_NAME = 'NonRealmRefundData';

  getModelWrapper() {
    return NonRealmRefundData;
  }
}
