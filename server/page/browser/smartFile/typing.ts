import type {Json} from '../../../http/Input';
import {fieldText} from '../../fieldText';
import {hashText} from '../../hashText';
import {isTooLong, TOO_LONG} from '../../longText';
import type {Failure} from '../api';
import {enqueueCommand} from '../commandQueue';
import {type OpenFile, openFile, sendToApp} from './openFile';
import {renderFile} from './renderFile';
import {BEFORE_NEXT_TRY, isUncertain, sendCommand} from './sendCommand';
import {
  newName,
  ownWindow,
  removeUnsavedText,
  storeUnsavedText,
  type Typed,
  takeUnsavedText,
  type UnsavedText,
} from './storedText';

const PAUSE = 500;
/** Shorter for prices and quantities, so that the totals follow while the member types. */
const PAUSE_IN_NUMBERS = 150;
const NUMBERS = ['item_quantity', 'item_price'];
const UNAUTHORIZED = 401;
/** The server removes images anyway. On a slow connection, a large one would delay what is typed after it. */
const PICTURES = /<img\b(?:"[^"]*"|[^">])*>/g;

/** Typed text that isn't saved yet, by file and field. */
const waiting = new Map<string, UnsavedText>();
let timer: ReturnType<typeof setTimeout> | undefined;
/** After this file was closed, its unsaved text waits until the member edits it again. */
let edited: OpenFile | undefined;

/** Text that is too long. The member was told so, and can still shorten it on the screen. */
const refused = new WeakSet<UnsavedText>();

/** The server's error message for text that it refused, until the member's next command. */
let refusal: string | undefined;

const keyOf = (file: string, {blockId, field}: Pick<Typed, 'blockId' | 'field'>) =>
  JSON.stringify([file, blockId, field]);

const waitsIn = (open: OpenFile) => [...waiting.values()].filter(({file}) => file === open.id);

function refuse(key: string, words: UnsavedText) {
  const isDeleted = fieldText(openFile()?.view.blocks ?? [], words) === undefined;
  if (isDeleted) {
    waiting.delete(key);
    return removeUnsavedText(words);
  }
  Object.assign(words, {sent: undefined, sending: undefined});
  storeUnsavedText(words);
  if (!refused.has(words)) sendToApp('server_error', {type: 'flow_save_error', message: TOO_LONG});
  refused.add(words);
}

/** PUBLISH and the back button depend on this, and the member may tap them before the server has responded. */
function tellOfWords({view}: OpenFile) {
  if (view.state?.isDirty && view.state.actionsStack.isUndoAvailable) return;
  view.state = {actionsStack: {isUndoAvailable: true, isRedoAvailable: false}, isDirty: true};
  sendToApp('is_dirty_flow');
}

function saveAfter(pause: number) {
  clearTimeout(timer);
  timer = setTimeout(() => void enqueueCommand(saveTyped), pause);
}

/**
 * If there was no response, the same text is sent again first, and newer text in a request of its own. Only then can
 * the server see whether someone else has changed the field. Returns after how many milliseconds to try again.
 */
async function save(key: string, words: UnsavedText, isFollowing = false): Promise<number | undefined> {
  const {blockId, field, before, window = ownWindow, sent = words.value, sending = newName()} = words;
  if (isTooLong(field, sent)) {
    refuse(key, words);
    return undefined;
  }
  refused.delete(words);
  const isAgain = words.sent !== undefined;
  const isLate = isAgain || isFollowing;
  Object.assign(words, {sent, sending});
  storeUnsavedText(words);
  /** Runs before the response is rendered: saved text is then shown as the server stores it, and newer text stays. */
  const settle = (failure?: Failure) => {
    // After a 401, the next session also starts with a new page, which sends the text again.
    if (failure && (isUncertain(failure) || failure.status === UNAUTHORIZED)) return;
    if (!failure && words.value !== sent) {
      Object.assign(words, {before: sent, sent: undefined, sending: undefined});
      return;
    }
    refusal = failure?.message ?? refusal;
    waiting.delete(key);
    removeUnsavedText(words);
  };
  const isFromOldPage = !words.window; // it stored `before` as it was typed, which the server can't recognize by a hash
  const held = isFromOldPage ? before : hashText(before);
  const typed = {blockId, field, value: sent, before: held, sending, window, ...(isLate && {isLate})};
  const failure = await sendCommand('edit_text', typed, settle);
  if (failure) return isUncertain(failure) ? BEFORE_NEXT_TRY : undefined;
  // Saves newer text at once. Otherwise the file could be published with the older text.
  return isAgain && words.sent === undefined ? save(key, words, true) : undefined;
}

/** Text that doesn't reach the server is sent again later. Returns false if text is unsaved. */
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

export function whyUnsaved(isSaved: boolean) {
  const said = refusal;
  refusal = undefined;
  if (said || isSaved) return said;
  const open = openFile();
  const isLong = !!open && waitsIn(open).some(words => refused.has(words));
  return isLong ? TOO_LONG : 'Your latest changes aren’t saved yet. Please try again.';
}

/** Text that is too long was never saved as a step, so the first undo only removes this text. */
export function editAction(data: Json) {
  const file = openFile()?.id;
  const long = [...waiting].filter(([, words]) => words.file === file && refused.has(words));
  for (const [key, words] of long) {
    waiting.delete(key);
    removeUnsavedText(words);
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

/** Another command has saved this text, so it doesn't have to be sent again. */
export function endWaiting(field: Pick<Typed, 'blockId' | 'field'>, value: string | undefined) {
  const key = keyOf(String(openFile()?.id), field);
  const words = waiting.get(key);
  if (words?.value !== value || !words) return;
  waiting.delete(key);
  removeUnsavedText(words);
}

export const typedIn = (field: Pick<Typed, 'blockId' | 'field'>) =>
  waiting.get(keyOf(String(openFile()?.id), field))?.value;

/** The member begins to edit a file: sends text that couldn't be saved before the file or the page was closed. */
export async function sendUnsavedText() {
  const open = openFile();
  if (!open) return;
  edited = open;
  await takeUnsavedText(open.id, words => {
    const key = keyOf(open.id, words);
    if (waiting.has(key)) return;
    waiting.set(key, words);
    storeUnsavedText(words);
  });
  const left = waitsIn(open);
  if (!left.length || openFile() !== open) return;
  for (const words of left) {
    refused.delete(words); // a member who opens the file again is told again
    words.sent ??= words.value;
  }
  renderFile();
  void enqueueCommand(saveTyped);
}

for (const leaving of ['focusout', 'visibilitychange']) {
  document.addEventListener(leaving, () => {
    if (!waiting.size) return;
    waiting.forEach(storeUnsavedText);
    void enqueueCommand(saveTyped);
  });
}
