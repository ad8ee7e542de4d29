import {fieldText, type TypedField} from '../../fieldText';
import {PAYMENT_COMMANDS} from '../../paymentCommands';
import type {CommandResponse, View} from '../../protocol';
import {Failure, send} from '../api';
import {isQueueBusy} from '../commandQueue';
import {post} from '../post';
import {getView} from './goToFlow';
import {follow, type OpenFile, openFile, pagesOf, sendToApp} from './openFile';
import {renderFile} from './renderFile';
import {showBlock, showFault} from './showBlock';
import {typedIn} from './typing';

/** The server refuses these commands if the text has changed since the page loaded it. */
const ON_TEXT = ['add_smart_field', 'update_signature'];

const NO_RESPONSE = 'We didn’t get a response. Check the file before you try again.';
export const BEFORE_NEXT_TRY = 3000;
/** How often the clients' responses are loaded again. */
const REFRESH_INTERVAL = 10_000;
/** If a command gets no response, the file is loaded this many more times: a slow server may still run the command. */
const LATER_LOOKS = 4;

/** Whether the server may have run the command although the request has failed. */
export const isUncertain = ({status}: Failure) => status === undefined || status >= 500;

/** The latest reload of the file. The responses to earlier ones are ignored. */
let latest: {laterLooks: number} | undefined;
/** The file whose reload has failed. The page tries again by itself. */
let unread: OpenFile | undefined;

/** Its `blockId` is the id of a block or of an invoice item. */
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
 * A text that has the focus isn't rendered again, so the next letter would overwrite what was changed in another
 * window. This removes the focus, unless the change is the member's `own`, or they have typed since. In that case the
 * server compares the texts.
 */
function leaveChanged(open: OpenFile, fresh: View, own?: TypedField) {
  const focused = focusedField();
  if (!focused || openFile() !== open || typedIn(focused) !== undefined || (own && isSame(own, focused))) return;
  if (fieldText(open.view.blocks, focused) !== fieldText(fresh.blocks, focused)) leaveField();
}

/** Removes refused text from the screen. Otherwise the next letter would send it again. */
function leaveRefused(refused: TypedField) {
  const focused = focusedField();
  if (focused && isSame(focused, refused)) leaveField();
  renderFile();
}

async function reloadFile(open: OpenFile, looks = 0) {
  unread = undefined;
  const {view} = open;
  const laterLooks = Math.max(looks, latest?.laterLooks ?? 0); // also those of the reload that this one replaces
  const reading = {laterLooks};
  latest = reading;
  const fresh = await getView(open.id).catch((failure: Failure) => failure);
  if (latest !== reading) return false;
  latest = undefined;
  if (openFile() !== open || open.view !== view) return false;
  if (fresh instanceof Failure) {
    if (!isUncertain(fresh)) return false;
    unread = open;
    setTimeout(() => openFile() === open && void reloadFile(open, laterLooks), BEFORE_NEXT_TRY);
    return false;
  }
  leaveChanged(open, fresh);
  open.view = fresh;
  renderFile();
  const lookAgain = () => openFile() === open && unread !== open && void reloadFile(open, laterLooks - 1);
  if (laterLooks) setTimeout(lookAgain, BEFORE_NEXT_TRY);
  return true;
}

/** While the page was in the background, the file may have changed. */
document.addEventListener('visibilitychange', () => {
  const open = openFile();
  if (document.visibilityState === 'visible' && open && unread !== open) void reloadFile(open);
});

/**
 * The app keeps this page loaded when no screen shows it, and the file may still be open. In a browser, the page's frame
 * is then hidden. On a phone, the page is then at most a few pixels high.
 */
const isPageVisible = () =>
  document.visibilityState === 'visible' &&
  innerHeight > 50 &&
  !(frameElement && getComputedStyle(frameElement).visibility === 'hidden');

/** Whether the member is looking at the clients' responses, and nothing else loads or changes the file. */
const canRefresh = (open: OpenFile) =>
  openFile() === open &&
  open.tab === 'responses' &&
  !open.window &&
  isPageVisible() &&
  !latest &&
  unread !== open &&
  !isQueueBusy();

/** Shows what clients have signed, answered or paid since the file was loaded. The app isn't told about it. */
async function refreshResponses() {
  const open = openFile();
  if (!open || !canRefresh(open)) return;
  const {view} = open;
  const fresh = await getView(open.id).catch(() => undefined);
  if (!fresh || open.view !== view || !canRefresh(open)) return;
  open.view = fresh;
  renderFile();
}
setInterval(refreshResponses, REFRESH_INTERVAL);

function reportFailure(eventName: string, {message, status, type}: Failure) {
  const isUnanswered = status === undefined;
  if (PAYMENT_COMMANDS.includes(eventName)) return sendToApp('payment_action_error', {message, isUnanswered});
  if (eventName.startsWith('cancel_schedule_send'))
    return sendToApp('finished_cancel_schedule_send', {status: 'error'});
  sendToApp('server_error', {type: 'flow_save_error', message, reason: type});
  const open = openFile();
  const block = open?.view.reports[open.selected?.block_id ?? ''];
  if (block) sendToApp('block_updated', {block});
}

/** Returns the error, if any. `settle` is called before the file is rendered. */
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
    const isTyped = eventName === 'edit_text'; // the text is kept and sent again
    const isRefused = !isUncertain(failure);
    // The first failure was already reported.
    if (isTyped && isUncertain(failure) && 'isLate' in eventData) return failure;
    if (isTyped && isRefused) leaveRefused(eventData as TypedField);
    // The page needs the current file if typed text was refused, if a contract's text has changed, or if the server may
    // have run the command.
    const isOld = isTyped ? isRefused : !isRefused || ON_TEXT.includes(eventName);
    const isSilence = !isTyped && failure.status === undefined;
    const laterLooks = isSilence ? LATER_LOOKS : 0;
    if (isOld && unread !== open && (await reloadFile(open, laterLooks))) sendToApp('page_loaded', pagesOf(open));
    reportFailure(eventName, isSilence ? new Failure(NO_RESPONSE) : failure);
    return failure;
  }
}
