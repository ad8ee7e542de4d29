import type {Json} from '../../../http/Input';
import {fieldText} from '../../fieldText';
import {hashText} from '../../hashText';
import {isTooLong, TOO_LONG} from '../../longText';
import type {Failure} from '../api';
import {enqueueCommand} from '../commandQueue';
import {forgetWords, keepWords, newName, ownWindow, type Typed, takeUnsavedText, type Words} from './keptWords';
import {type OpenFile, openFile, tell} from './openFile';
import {renderFile} from './renderFile';
import {BEFORE_NEXT_TRY, isUncertain, sendCommand} from './sendCommand';

const PAUSE = 500;
/** Sums follow while their numbers are typed. */
const PAUSE_IN_NUMBERS = 150;
const NUMBERS = ['item_quantity', 'item_price'];
const UNAUTHORIZED = 401;
/** No text keeps them. A large one would not get through a slow line, and hold up all that is typed after it. */
const PICTURES = /<img\b(?:"[^"]*"|[^">])*>/g;

/** What was typed and is not saved yet, by file and field. */
const waiting = new Map<string, Words>();
let timer: ReturnType<typeof setTimeout> | undefined;
/** The file as it was opened when the member wrote in it. Opened anew, it may only be looked at. */
let edited: OpenFile | undefined;

/** The member was told that these are too long. They stay on the screen, to be shortened. */
const refused = new WeakSet<Words>();

/** What the service has said to words that it did not take, until the member does something else. */
let refusal: string | undefined;

const keyOf = (file: string, {blockId, field}: Pick<Typed, 'blockId' | 'field'>) =>
  JSON.stringify([file, blockId, field]);

const waitsIn = (open: OpenFile) => [...waiting.values()].filter(({file}) => file === open.id);

function refuse(key: string, words: Words) {
  const isDeleted = fieldText(openFile()?.view.blocks ?? [], words) === undefined;
  if (isDeleted) {
    waiting.delete(key);
    return forgetWords(words);
  }
  Object.assign(words, {sent: undefined, sending: undefined});
  keepWords(words);
  if (!refused.has(words)) tell('server_error', {type: 'flow_save_error', message: TOO_LONG});
  refused.add(words);
}

/** PUBLISH and the way back go by it, and a tap on them may be quicker than the answer, which tells how it really is. */
function tellOfWords({view}: OpenFile) {
  if (view.state?.isDirty && view.state.actionsStack.isUndoAvailable) return;
  view.state = {actionsStack: {isUndoAvailable: true, isRedoAvailable: false}, isDirty: true};
  tell('is_dirty_flow');
}

function saveAfter(pause: number) {
  clearTimeout(timer);
  timer = setTimeout(() => void enqueueCommand(saveTyped), pause);
}

/**
 * Words without an answer are sent again as they were, and what was typed since follows them: so the service can tell
 * what else the field holds, and leaves it alone. Answers when to try again.
 */
async function save(key: string, words: Words, isFollowing = false): Promise<number | undefined> {
  const {blockId, field, before, window = ownWindow, sent = words.value, sending = newName()} = words;
  if (isTooLong(field, sent)) {
    refuse(key, words);
    return undefined;
  }
  refused.delete(words);
  const isAgain = words.sent !== undefined;
  const isLate = isAgain || isFollowing;
  Object.assign(words, {sent, sending});
  keepWords(words);
  /** Before the answer is drawn: what is saved shows as the service keeps it, and what was typed since stays. */
  const settle = (failure?: Failure) => {
    if (failure && (isUncertain(failure) || failure.status === UNAUTHORIZED)) return; // a new session brings a new page
    if (!failure && words.value !== sent) {
      Object.assign(words, {before: sent, sent: undefined, sending: undefined});
      return;
    }
    refusal = failure?.message ?? refusal;
    waiting.delete(key);
    forgetWords(words);
  };
  const isFromOldPage = !words.window; // it kept the text as it was typed, which has no mark
  const held = isFromOldPage ? before : hashText(before);
  const typed = {blockId, field, value: sent, before: held, sending, window, ...(isLate && {isLate})};
  const failure = await sendCommand('edit_text', typed, settle);
  if (failure) return isUncertain(failure) ? BEFORE_NEXT_TRY : undefined;
  // A file must not be published with the late words alone.
  return isAgain && words.sent === undefined ? save(key, words, true) : undefined;
}

/** Saves at once what was typed last. What does not get through is kept, and sent again; false tells of it. */
export async function saveTyped() {
  clearTimeout(timer);
  const open = openFile();
  if (!open || open !== edited) return true;
  let pause: number | undefined;
  for (const [key, words] of [...waiting]) if (words.file === open.id) pause = (await save(key, words)) ?? pause;
  if (pause) saveAfter(pause);
  if (openFile() === open && waitsIn(open).length) tellOfWords(open);
  return !pause && !waitsIn(open).some(words => refused.has(words));
}

/** Why clients would get the file without its latest words, if they would. */
export function whyUnsaved(isSaved: boolean) {
  const said = refusal;
  refusal = undefined;
  if (said || isSaved) return said;
  const open = openFile();
  const isLong = !!open && waitsIn(open).some(words => refused.has(words));
  return isLong ? TOO_LONG : 'Your latest changes aren’t saved yet. Please try again.';
}

/** Undoes and redoes. Words that are too long were no step yet: they go first, and the steps before them stay. */
export function editAction(data: Json) {
  const file = openFile()?.id;
  const long = [...waiting].filter(([, words]) => words.file === file && refused.has(words));
  for (const [key, words] of long) {
    waiting.delete(key);
    forgetWords(words);
  }
  const action = long.length && data.action === 'undo' ? 'none' : data.action;
  return sendCommand('edit_action', {...data, action, window: ownWindow});
}

/** Typed text is saved when the member pauses or leaves the field, and before anything else happens. */
export function type(typed: Typed) {
  edited = openFile();
  if (!edited) return;
  const key = keyOf(edited.id, typed);
  const words = waiting.get(key);
  const value = typed.field === 'html' ? typed.value.replace(PICTURES, '') : typed.value;
  if (words) words.value = value;
  else waiting.set(key, {...typed, value, file: edited.id, window: ownWindow});
  tellOfWords(edited);
  saveAfter(NUMBERS.includes(typed.field) ? PAUSE_IN_NUMBERS : PAUSE);
}

/** The service has got these words with something else. */
export function endWaiting(field: Pick<Typed, 'blockId' | 'field'>, value: string | undefined) {
  const key = keyOf(String(openFile()?.id), field);
  const words = waiting.get(key);
  if (words?.value !== value || !words) return;
  waiting.delete(key);
  forgetWords(words);
}

/** What stands in a field until the service has it. */
export const typedIn = (field: Pick<Typed, 'blockId' | 'field'>) =>
  waiting.get(keyOf(String(openFile()?.id), field))?.value;

/** The member edits a file: what could not be saved before it was left, or before its page ended, is sent now. */
export async function sendUnsavedText() {
  const open = openFile();
  if (!open) return;
  edited = open;
  await takeUnsavedText(open.id, words => {
    const key = keyOf(open.id, words);
    if (waiting.has(key)) return;
    waiting.set(key, words);
    keepWords(words);
  });
  const left = waitsIn(open);
  if (!left.length || openFile() !== open) return;
  for (const words of left) {
    refused.delete(words); // whoever opens the file anew is told anew
    words.sent ??= words.value;
  }
  renderFile();
  void enqueueCommand(saveTyped);
}

for (const leaving of ['focusout', 'visibilitychange']) {
  document.addEventListener(leaving, () => {
    if (!waiting.size) return;
    waiting.forEach(keepWords);
    void enqueueCommand(saveTyped);
  });
}
