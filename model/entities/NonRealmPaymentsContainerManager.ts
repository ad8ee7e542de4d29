import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import type {RawRecord} from './base/RawRecord';
import {readRaw} from './base/readRaw';
import {NonRealmPaymentsContainer} from './NonRealmPaymentsContainer';

export class NonRealmPaymentsContainerManager extends NonRealmBaseManager<NonRealmPaymentsContainer> {
  static readonly instance = new NonRealmPaymentsContainerManager();
  readonly MODEL_NAME = 'NonRealmPaymentsContainer';

  getModelWrapper() {
    return NonRealmPaymentsContainer;
  }

  /**
   * If the server sends a plan without an id, it's the plan that the file already has. If the file has none, returns
   * null.
   */
  createOrUpdateHeld(held: NonRealmPaymentsContainer | null | undefined, raw: RawRecord) {
    return this.createOrUpdateEntityNew(readRaw<string>(raw, 'id') ?? held?.id, raw) ?? null;
  }
}
