import {tryAndLog} from '@/core/tryAndLog';
import {EventController} from './EventController';
import {type NoteSaver, noteSaverOf} from './NoteSaver';

/** Notes that are hidden because they are being deleted, or because they are empty and may have to be deleted. */
const leaving = new Set<string>();

/** The notes of a project while their editor is open. */
export class OpenNotes {
  private readonly savers = new Set<NoteSaver>();
  private madeIds: string[] = [];

  constructor(private readonly eventId: string) {}

  get all() {
    const notes = EventController.getEventById(this.eventId)?.getNotes() ?? [];
    return notes.filter(({id}) => !leaving.has(id));
  }

  saverOf(noteId: string) {
    const saver = noteSaverOf(this.eventId, noteId);
    this.savers.add(saver);
    return saver;
  }

  saveAll() {
    for (const saver of this.savers) void saver.flush();
  }

  async add() {
    const note = await EventController.createNote(this.eventId);
    if (note) this.madeIds.push(note.id);
    return note;
  }

  /** Removes the note at once, and shows it again if the server couldn't delete it. */
  async remove(noteId: string) {
    const saver = this.saverOf(noteId);
    saver.drop();
    leaving.add(noteId);
    try {
      await saver.flush(); // the response to a save that is still running would show the note again
      await EventController.deleteNote(this.eventId, noteId);
    } finally {
      leaving.delete(noteId);
    }
  }

  /** Deletes the notes that the member has added here and left empty, unless a colleague has written into them. */
  async removeEmpty() {
    const empty = this.madeIds.filter(id => !this.saverOf(id).lastText?.trim());
    this.madeIds = [];
    if (!empty.length) return;
    for (const id of empty) leaving.add(id);
    await tryAndLog('Removing empty notes', async () => {
      await Promise.all(empty.map(id => this.saverOf(id).flush()));
      const event = await EventController.getEventDetails(this.eventId);
      const stillEmpty = event?.getNotes()?.filter(({id, text}) => empty.includes(id) && !text?.trim()) ?? [];
      await Promise.all(stillEmpty.map(({id}) => this.remove(id)));
    });
    for (const id of empty) leaving.delete(id);
  }
}
