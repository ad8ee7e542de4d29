import {entityWith} from './entities/base/entityWith';
import {always, many, one, whenTruthy} from './entities/base/fields';
import {NonRealmBaseManager} from './entities/base/NonRealmBaseManager';
import type {NonRealmUser} from './entities/NonRealmUser';
import {NonRealmUserManager} from './entities/NonRealmUserManager';
import {benchEntities} from './entities.bench';

class E extends entityWith({
  id: always<string>(),
  eventName: whenTruthy<string>(),
  eventDate: whenTruthy({as: (s: string) => new Date(s)}),
  eventType: whenTruthy(),
}) {}
class EM extends NonRealmBaseManager<E> {
  static readonly instance = new EM();
  readonly MODEL_NAME = 'E';
  getModelWrapper() {
    return E;
  }
}
class P extends entityWith({
  id: always<string>(),
  members: many<NonRealmUser>(() => NonRealmUserManager.instance),
  creator: one<NonRealmUser>(() => NonRealmUserManager.instance),
  event: one<E>(() => EM.instance),
  stageId: whenTruthy({from: 'workspacePipelineData.currentStage.stageId'}),
  workspaceSource: whenTruthy(),
}) {}
class PM extends NonRealmBaseManager<P> {
  static readonly instance = new PM();
  readonly MODEL_NAME = 'P';
  getModelWrapper() {
    return P;
  }
}
console.log(benchEntities(PM.instance));
