import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmNote} from './NonRealmNote';

export class NonRealmNotesManager extends NonRealmBaseManager<NonRealmNote> {
  static readonly instance = new NonRealmNotesManager();
  readonly MODEL_NAME = 'NonRealmNote';

  getModelWrapper() {
    return NonRealmNote;
  }
}
