import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmTask} from './NonRealmTask';

export class NonRealmTaskManager extends NonRealmBaseManager<NonRealmTask> {
  static readonly instance = new NonRealmTaskManager();
  readonly MODEL_NAME = 'NonRealmTask';

  getModelWrapper() {
    return NonRealmTask;
  }
}
