import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmEvent} from './NonRealmEvent';

export class NonRealmEventManager extends NonRealmBaseManager<NonRealmEvent> {
  static readonly instance = new NonRealmEventManager();
  readonly MODEL_NAME = 'NonRealmEvent';

  getModelWrapper() {
    return NonRealmEvent;
  }

  deleteNote(eventId: string, noteId: string) {
    const event = this.getById(eventId);
    if (event?.companyNotes) event.companyNotes = event.companyNotes.filter(({id}) => id !== noteId);
  }
}
