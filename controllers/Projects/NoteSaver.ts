import {ConnectionController} from '@/core/ConnectionController';
import {createSessionCheck} from '@/core/createSessionCheck';
import {formDrafts} from '@/core/formDrafts';
import {mayHaveSucceeded} from '@/core/mayHaveSucceeded';
import {sessionCaches} from '@/core/sessionCaches';
import {notifyFailure} from '@/model/controllers/notifyFailure';
import {EventController} from './EventController';

const MS_OF_QUIET = 1200;
const draftOf = (noteId: string) => `note.${noteId}`;

/** Continues after the editor has closed. If the request fails, the text stays on the device. */
export class NoteSaver {
  private text?: string;
  private written?: string;
  private timer?: ReturnType<typeof setTimeout>;
  private saving?: Promise<void>;
  private isStopped = false;
  private readonly isWriterHere = createSessionCheck();

  constructor(
    private readonly eventId: string,
    private readonly noteId: string,
  ) {}

  /** The text that the server doesn't have yet, even if it was typed before this start of the app. */
  get unsavedText() {
    return formDrafts.read<{text: string}>(draftOf(this.noteId))?.text;
  }

  get lastText() {
    return this.unsavedText ?? this.written;
  }

  /** Saves the text as soon as the member pauses typing. */
  write(text: string) {
    this.isStopped = false;
    this.text = text;
    this.written = text;
    formDrafts.keep(draftOf(this.noteId), {text});
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.flush(), MS_OF_QUIET);
  }

  /** Sends only one request at a time, so that an older text never reaches the server last. */
  flush() {
    clearTimeout(this.timer);
    this.saving ??= this.save().finally(() => {
      this.saving = undefined;
    });
    return this.saving;
  }

  private async save() {
    while (this.text !== undefined && this.isWriterHere()) {
      const {text} = this;
      this.text = undefined;
      try {
        await EventController.updateNoteText(this.eventId, this.noteId, text);
        if (this.text === undefined) formDrafts.forget(draftOf(this.noteId));
      } catch (failure) {
        if (this.isStopped) return;
        this.text ??= text;
        notifyFailure(failure, 'Failed to save note', () => this.flush());
        if (mayHaveSucceeded(failure)) ConnectionController.addConnectionRestoredCallbacks(() => this.flush());
        return;
      }
    }
  }

  /** Stops sending. A text that isn't saved stays on the device until the note is opened again. */
  stop() {
    clearTimeout(this.timer);
    this.isStopped = true;
    this.text = undefined;
  }

  /** For a note that is being deleted: its unsaved text is deleted, too. */
  drop() {
    this.stop();
    this.written = undefined;
    formDrafts.forget(draftOf(this.noteId));
  }
}

const savers = new Map<string, NoteSaver>();
sessionCaches.add(() => {
  for (const saver of savers.values()) saver.stop();
  savers.clear();
});

/** With two savers for a note, the first one could send an older text after the second one's. */
export function noteSaverOf(eventId: string, noteId: string) {
  const saver = savers.get(noteId) ?? new NoteSaver(eventId, noteId);
  savers.set(noteId, saver);
  return saver;
}
