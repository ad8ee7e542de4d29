import {ConnectionController} from '@/core/ConnectionController';
import {createSessionCheck} from '@/core/createSessionCheck';
import {formDrafts} from '@/core/formDrafts';
import {mayHaveSucceeded} from '@/core/mayHaveSucceeded';
import {sessionCaches} from '@/core/sessionCaches';
import {notifyFailure} from '@/model/controllers/notifyFailure';
import {EventController} from './EventController';

const MS_OF_QUIET = 1200;
const draftOf = (noteId: string) => `note.${noteId}`;

/** Keeps what the member writes into one note. Goes on after the editor has closed; a text that fails waits on the phone. */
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

  /** What could not be saved so far, be it that the app was closed meanwhile. */
  get unsavedText() {
    return formDrafts.read<{text: string}>(draftOf(this.noteId))?.text;
  }

  /** What the member has written last, saved or not. */
  get lastText() {
    return this.unsavedText ?? this.written;
  }

  /** Saves once the member pauses. */
  write(text: string) {
    this.isStopped = false;
    this.text = text;
    this.written = text;
    formDrafts.keep(draftOf(this.noteId), {text});
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.flush(), MS_OF_QUIET);
  }

  /** Saves at once what waits. One text is on its way at a time, so that an older one never arrives last. */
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

  /** Sends nothing more. What is not saved waits for the next editor. */
  stop() {
    clearTimeout(this.timer);
    this.isStopped = true;
    this.text = undefined;
  }

  /** The note is going. */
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

/** One a note, however often its editor opens: a second one would leave an older text to the first, to be sent later. */
export function noteSaverOf(eventId: string, noteId: string) {
  const saver = savers.get(noteId) ?? new NoteSaver(eventId, noteId);
  savers.set(noteId, saver);
  return saver;
}
