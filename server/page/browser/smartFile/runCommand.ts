/*
 * Carries out the commands that arrive for the page. Text that is still being typed is saved
 * first; then a command is looked up in ownCommands, and the server gets those that aren't listed.
 * The page's own commands change the open file, draw it again and then tell the app which page is
 * shown. Several of them wait for the server in between, so they read the open file again or keep
 * what they had if loading fails.
 */
import type {Json} from '../../../http/Input';
import {send} from '../api';
import {classicCommands} from '../classicFile/classicFile';
import {showView} from '../showView';
import {addSmartField} from './addSmartField';
import {hasMouse} from './focus';
import {getView, goToFlow, goToFlowPreview} from './goToFlow';
import {closeSmartFile, type OpenFile, openFile, pagesOf, sendToApp, type Tab} from './openFile';
import {renderFile} from './renderFile';
import {sendCommand} from './sendCommand';
import {select, unselect} from './taps';
import {editAction, saveTyped, sendUnsavedText, whyUnsaved} from './typing';
import {closeWindow, openContract, openPreview, setWidth, signContract} from './windows';

/** The member leaves the draft without publishing it, so the next email with the file must not publish it either. */
function leaveDraft({id, view}: OpenFile) {
  if (!view.state?.isDirty) return;
  const path = `/app/api/flow/${encodeURIComponent(id)}/commands`;
  // Nobody waits for this request: the tab changes at once, and a failure is only logged.
  send(path, {eventName: 'leave_draft', eventData: {}}).catch(console.error);
}

/** The responses are loaded again, because clients may have responded while the member was editing. */
async function goToTab({action, tab}: Json) {
  const open = openFile();
  if (!open) return;
  // Has to be worked out before Object.assign() overwrites the tab and closes the window. A
  // preview above the same tab counts as being elsewhere, so the page then scrolls to the top.
  const isThere = open.tab === action && !open.window;
  if (open.tab === 'edit' && action === 'responses') leaveDraft(open);
  Object.assign(open, {tab: action as Tab, window: undefined, selected: null});
  renderFile();
  if (action === 'edit') void sendUnsavedText();
  if (tab) document.querySelector('.payments')?.scrollIntoView();
  else if (!isThere) scrollTo(0, 0);
  sendToApp('page_loaded', pagesOf(open));
  if (action !== 'responses') return;
  // The tab is already visible with the responses loaded earlier, and is drawn again with the new
  // ones. If loading fails, the earlier view stays.
  open.view = await getView(open.id).catch(() => open.view);
  renderFile();
}

function goToPage(open: OpenFile, page_id: string) {
  Object.assign(open, {page_id, selected: null});
  renderFile();
  scrollTo(0, 0);
  sendToApp('page_loaded', pagesOf(open));
}

async function createBlock(data: Json) {
  // The ids from before the command tell which block is new: if a and b were there and a, b and c
  // are afterwards, c gets the focus.
  const held = new Set(openFile()?.view.blocks.map(({block_id}) => block_id));
  const failure = await sendCommand('create_block', data);
  if (failure || data.type !== 'text_block' || !hasMouse()) return;
  // The response may have been slow, and the member is typing somewhere else by now.
  if (document.hasFocus() && document.activeElement?.matches('.typed')) return;
  const made = openFile()?.view.blocks.find(({block_id, type}) => type === data.type && !held.has(block_id));
  const text = made && document.querySelector<HTMLElement>(`[data-key="${CSS.escape(made.block_id)}"] .typed`);
  text?.focus({preventScroll: true});
}

const ownCommands: Record<string, (data: Json) => unknown> = {
  ...classicCommands,
  close_bank_details_modal: () => showView('empty'),

  go_to_flow: goToFlow,
  go_to_flow_preview: goToFlowPreview,
  flow_closed: closeSmartFile,
  go_to_tab: goToTab,

  page_selected: ({pageId}) => {
    const open = openFile();
    // A page that isn't in the open file is ignored.
    if (open?.view.pages.some(({page_id}) => page_id === pageId)) goToPage(open, String(pageId));
  },
  go_to_block: ({blockId}) => {
    const open = openFile();
    const report = open?.view.reports[String(blockId)];
    // An item belongs to the "services_block", and is no block itself.
    const isItem = report?.type === 'invoice_service_item_block';
    // For an item, the services block only supplies the page to open; what gets selected below is
    // still the item's own report.
    const block = open?.view.blocks.find(({block_id, type}) =>
      isItem ? type === 'services_block' : block_id === blockId,
    );
    if (!open || !block) return;
    // Comes before select(), because changing the page clears the selection.
    goToPage(open, block.page_id);
    select(report ?? {});
  },
  create_block: createBlock,
  unselect_block: unselect,
  unselect_all: unselect,

  go_to_preview: openPreview,
  exit_preview: closeWindow,
  desktop_preview_clicked: () => setWidth('desktop'),
  mobile_preview_clicked: () => setWidth('mobile'),
  open_contract: openContract,
  update_signature: signContract,
  close_modal: closeWindow,

  edit_action: editAction,
  add_smart_field: addSmartField,

  start_onboarding: () => goToTab({action: 'edit'}),
  customize_flow_after_onboarding: () => goToTab({action: 'edit'}),
};

/** Runs the commands that this page handles itself, and sends all others to the server. */
export async function runCommand(eventName: string, eventData: Json) {
  // Saving comes first, so that the command finds the latest text on the server. If that fails,
  // only validation stops, with an error for the app; other commands still run.
  const message = whyUnsaved(await saveTyped());
  if (message && eventName === 'validate_flow') return sendToApp('server_error', {type: 'flow_save_error', message});
  // Looks at own keys only, so a name such as "toString" goes to the server instead of matching an
  // inherited method.
  if (Object.hasOwn(ownCommands, eventName)) await ownCommands[eventName](eventData);
  else await sendCommand(eventName, eventData);
}
