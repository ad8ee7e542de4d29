import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {FlowActionContract} from './FlowActionContract';

export class FlowActionContractManager extends NonRealmBaseManager<FlowActionContract> {
  static readonly instance = new FlowActionContractManager();
  readonly MODEL_NAME = 'FlowActionContract';

  getModelWrapper() {
    return FlowActionContract;
  }
}
