import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {FlowActionService} from './FlowActionService';

export class FlowActionServiceManager extends NonRealmBaseManager<FlowActionService> {
  static readonly instance = new FlowActionServiceManager();
  readonly MODEL_NAME = 'FlowActionService';

  getModelWrapper() {
    return FlowActionService;
  }
}
