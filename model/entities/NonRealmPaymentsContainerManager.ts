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

  /** A plan sent without an id is the one that its file holds already; without either there is none. */
  createOrUpdateHeld(held: NonRealmPaymentsContainer | null | undefined, raw: RawRecord) {
    return this.createOrUpdateEntityNew(readRaw<string>(raw, 'id') ?? held?.id, raw) ?? null;
  }
}
