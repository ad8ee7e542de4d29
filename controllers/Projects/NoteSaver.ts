import {ConnectionController} from '@/core/ConnectionController';
import {formDrafts} from '@/core/formDrafts';
import {isUnanswered} from '@/core/isUnanswered';
import {rememberMember} from '@/core/rememberMember';
import {tellFailure} from '@/model/controllers/tellFailure';
import {EventController} from './EventController';

const MS_OF_QUIET = 1200;
const draftOf = (noteId: string) => `note.${noteId}`;

/** Keeps what the member writes into one note. Goes on after the editor has closed; a text that fails waits on the phone. */
export class NoteSaver {
  private text?: string;
  private timer?: ReturnType<typeof setTimeout>;
  private isSaving = false;
  private isDropped = false;
  private readonly isWriterHere = rememberMember();

  constructor(
    private readonly eventId: string,
    private readonly noteId: string,
  ) {}

  /** What an earlier editor could not save. */
  get unsavedText() {
    return formDrafts.read<{text: string}>(draftOf(this.noteId))?.text;
  }

  /** Saves once the member pauses. */
  write(text: string) {
    this.isDropped = false;
    this.text = text;
    formDrafts.keep(draftOf(this.noteId), {text});
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.flush(), MS_OF_QUIET);
  }

  /** Saves at once what waits. One text is on its way at a time, so that an older one never arrives last. */
  async flush() {
    clearTimeout(this.timer);
    const {text} = this;
    if (text === undefined || this.isSaving || !this.isWriterHere()) return;
    this.isSaving = true;
    this.text = undefined;
    try {
      await EventController.updateNoteText(this.eventId, this.noteId, text);
      if (this.text === undefined) formDrafts.forget(draftOf(this.noteId));
    } catch (failure) {
      if (this.isDropped) return;
      this.text ??= text;
      tellFailure(failure, 'Failed to save note', () => this.flush());
      if (isUnanswered(failure)) ConnectionController.addConnectionRestoredCallbacks(() => this.flush());
      return;
    } finally {
      this.isSaving = false;
    }
    await this.flush();
  }

  /** The note is going. */
  drop() {
    clearTimeout(this.timer);
    this.isDropped = true;
    this.text = undefined;
    formDrafts.forget(draftOf(this.noteId));
  }
}
