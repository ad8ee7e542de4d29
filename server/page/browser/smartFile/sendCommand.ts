import {fieldText, type TypedField} from '../../fieldText';
import {PAYMENT_COMMANDS} from '../../paymentCommands';
import type {CommandResponse, View} from '../../protocol';
import {Failure, send} from '../api';
import {post} from '../post';
import {getView} from './goToFlow';
import {follow, type OpenFile, openFile, pagesOf, tell} from './openFile';
import {renderFile} from './renderFile';
import {showBlock, showFault} from './showBlock';
import {typedIn} from './typing';

/** They are refused for a text that has changed. */
const ON_TEXT = ['add_smart_field', 'update_signature'];

const NO_ANSWER = 'We didn’t get a response. Check the file before you try again.';
export const BEFORE_NEXT_TRY = 3000;
/** A slow service may still do what it did not answer in time. */
const LATER_LOOKS = 4;

/** Nobody knows whether the service has done it. */
export const isUncertain = ({status}: Failure) => status === undefined || status >= 500;

/** The one that is under way. An earlier reading may come later. */
let latest: {laterLooks: number} | undefined;
/** It could not be read, and will be by itself. */
let unread: OpenFile | undefined;

/** The field with the caret, by its block or its line of the invoice. */
function focusedField(): TypedField | undefined {
  const typed = document.activeElement?.closest<HTMLElement>('.typed');
  const blockId = typed
    ?.closest('[data-key]')
    ?.getAttribute('data-key')
    ?.replace(/^line /, '');
  return blockId ? {blockId, field: typed?.dataset.typed ?? 'html'} : undefined;
}

const isSame = (one: TypedField, other: TypedField) => one.blockId === other.blockId && one.field === other.field;

export const leaveField = () => (document.activeElement as HTMLElement | null)?.blur();

/**
 * A text with the caret is not drawn anew, and its next letter would wipe what was written there in another window. So
 * the caret goes, unless the change is the member's `own`, or they are writing on: then the service looks at it.
 */
function leaveChanged(open: OpenFile, fresh: View, own?: TypedField) {
  const focused = focusedField();
  if (!focused || openFile() !== open || typedIn(focused) !== undefined || (own && isSame(own, focused))) return;
  if (fieldText(open.view.blocks, focused) !== fieldText(fresh.blocks, focused)) leaveField();
}

/** What the service has refused goes from the screen, or the next letter would bring it back. */
function leaveRefused(refused: TypedField) {
  const focused = focusedField();
  if (focused && isSame(focused, refused)) leaveField();
  renderFile();
}

/** After a failure the file may be another one than is shown here. Tells whether it was read. */
async function readAnew(open: OpenFile, looks = 0) {
  unread = undefined;
  const {view} = open;
  const laterLooks = Math.max(looks, latest?.laterLooks ?? 0); // also those of the reading that it replaces
  const reading = {laterLooks};
  latest = reading;
  const fresh = await getView(open.id).catch((failure: Failure) => failure);
  if (latest !== reading) return false;
  latest = undefined;
  if (openFile() !== open || open.view !== view) return false;
  if (fresh instanceof Failure) {
    if (!isUncertain(fresh)) return false;
    unread = open;
    setTimeout(() => openFile() === open && void readAnew(open, laterLooks), BEFORE_NEXT_TRY);
    return false;
  }
  leaveChanged(open, fresh);
  open.view = fresh;
  renderFile();
  const lookAgain = () => openFile() === open && unread !== open && void readAnew(open, laterLooks - 1);
  if (laterLooks) setTimeout(lookAgain, BEFORE_NEXT_TRY);
  return true;
}

/** While the member looked elsewhere, clients may have signed and paid, and the file may have changed in another tab. */
document.addEventListener('visibilitychange', () => {
  const open = openFile();
  if (document.visibilityState === 'visible' && open && unread !== open) void readAnew(open);
});

function reportFailure(eventName: string, {message, status, type}: Failure) {
  const isUnanswered = status === undefined;
  if (PAYMENT_COMMANDS.includes(eventName)) return tell('payment_action_error', {message, isUnanswered});
  if (eventName.startsWith('cancel_schedule_send')) return tell('finished_cancel_schedule_send', {status: 'error'});
  tell('server_error', {type: 'flow_save_error', message, reason: type});
  const open = openFile();
  const block = open?.view.reports[open.selected?.block_id ?? ''];
  if (block) tell('block_updated', {block});
}

/**
 * Has the service change the file, draws it, and then posts what the service says. Returns what went wrong. `settle`
 * hears of the answer before it is drawn.
 */
export async function sendCommand(
  eventName: string,
  eventData: object,
  settle?: (failure?: Failure) => void,
): Promise<Failure | undefined> {
  const open = openFile();
  if (!open) return undefined;
  const {id, selected, page_id} = open;
  try {
    const path = `/app/api/flow/${encodeURIComponent(id)}/commands`;
    const {view, messages} = await send<CommandResponse>(path, {eventName, eventData, selected, page_id});
    settle?.();
    if (view) {
      leaveChanged(open, view, eventName === 'edit_text' ? (eventData as TypedField) : undefined);
      open.view = view;
    }
    for (const message of messages) follow(message);
    if (view) renderFile();
    for (const {eventName, eventData} of messages) {
      post(eventName, eventData);
      if (eventName === 'block_selected') showBlock(String(open.selected?.block_id));
      if (eventName === 'flow_validation_status') showFault();
    }
    return undefined;
  } catch (error) {
    const failure = error as Failure;
    settle?.(failure);
    const isTyped = eventName === 'edit_text'; // its words wait, and are sent again
    const isRefused = !isUncertain(failure);
    if (isTyped && isUncertain(failure) && 'isLate' in eventData) return failure; // the first loss was told
    if (isTyped && isRefused) leaveRefused(eventData as TypedField);
    // Refused words are dropped, others are refused for what has changed, and anything else may have happened.
    const isOld = isTyped ? isRefused : !isRefused || ON_TEXT.includes(eventName);
    const isSilence = !isTyped && failure.status === undefined;
    const laterLooks = isSilence ? LATER_LOOKS : 0;
    if (isOld && unread !== open && (await readAnew(open, laterLooks))) tell('page_loaded', pagesOf(open));
    reportFailure(eventName, isSilence ? new Failure(NO_ANSWER) : failure);
    return failure;
  }
}
