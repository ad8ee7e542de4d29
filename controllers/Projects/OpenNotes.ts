import {attempt} from '@/core/attempt';
import {EventController} from './EventController';
import {NoteSaver} from './NoteSaver';

/** The notes of a project while their editor is open. */
export class OpenNotes {
  private readonly savers = new Map<string, NoteSaver>();
  private madeIds: string[] = [];

  constructor(private readonly eventId: string) {}

  get all() {
    return [...(EventController.getEventById(this.eventId)?.getNotes() ?? [])];
  }

  saverOf(noteId: string) {
    const saver = this.savers.get(noteId) ?? new NoteSaver(this.eventId, noteId);
    this.savers.set(noteId, saver);
    return saver;
  }

  saveAll() {
    for (const saver of this.savers.values()) void saver.flush();
  }

  async add() {
    const note = await EventController.createNote(this.eventId);
    if (note) this.madeIds.push(note.id);
    return note;
  }

  /** The note goes at once, and comes back when the server keeps it. */
  remove(noteId: string) {
    this.savers.get(noteId)?.drop();
    return EventController.deleteNote(this.eventId, noteId);
  }

  /** A note that was added here and left without a word goes again. */
  removeEmpty() {
    const made = this.all.filter(({id}) => this.madeIds.includes(id));
    this.madeIds = [];
    for (const {id, text} of made) {
      const written = this.saverOf(id).unsavedText ?? text;
      if (!written?.trim()) void attempt('Removing an empty note', () => this.remove(id));
    }
  }
}
