import type {Json} from '../../../http/Input';
import type {View} from '../../protocol';
import {getView, loadView} from './goToFlow';
import {type OpenFile, openFile, sendToApp} from './openFile';
import {renderFile} from './renderFile';
import {sendCommand} from './sendCommand';
import {showBlock} from './showBlock';

/** Messages that are posted earlier would reach the closed modal instead of the builder. */
const CLOSING = 500;

/** Shows the file as clients see it now, or as they will see the draft. */
export async function openPreview({isActiveRevision}: Json) {
  const open = openFile();
  if (!open) return;
  const view = await loadView(open.id, isActiveRevision === true, true);
  if (!view) return;
  const scrolled = open.window?.scrolled ?? scrollY;
  open.window = {kind: 'preview', view, page_id: open.page_id, width: 'mobile', scrolled};
  renderFile();
  scrollTo(0, 0);
  sendToApp('go_to_preview_loaded');
}

export function setWidth(width: 'mobile' | 'desktop') {
  const open = openFile();
  if (open?.window) open.window.width = width;
  renderFile();
}

function contractIn({blocks}: View, {contract_id}: OpenFile) {
  const contracts = blocks.filter(({type}) => type === 'contract_block');
  return contracts.find(({block_id}) => block_id === contract_id) ?? contracts[0];
}

/** Shows the contract as clients see it or, if they don't have it yet, the draft. */
export async function openContract() {
  const open = openFile();
  if (!open) return;
  const seen = await loadView(open.id, true);
  if (!seen) return;
  const view = contractIn(seen, open) ? seen : open.view;
  const contract = contractIn(view, open);
  open.window = {kind: 'contract', view, page_id: contract?.page_id ?? open.page_id, width: 'mobile'};
  renderFile();
  scrollTo(0, 0);
  document.querySelector(`[data-key="${CSS.escape(String(contract?.block_id))}"]`)?.scrollIntoView();
  sendToApp('modal_loaded');
}

async function renew(open: OpenFile, window: NonNullable<OpenFile['window']>) {
  const seen = await getView(open.id, true).catch(() => undefined);
  if (!seen || !contractIn(seen, open)) return;
  window.view = seen;
  renderFile();
}

/** Signs the text that the member has read, identified by `reading`. Then the window shows what clients see now. */
export async function signContract(signed: Json) {
  const open = openFile();
  const window = open?.window;
  const {blocks, reports} = (window ?? open)?.view ?? {};
  const contract = blocks?.find(({children}) => children.includes(String(signed.blockId)));
  const reading = contract && reports?.[contract.block_id].reading;
  const failure = await sendCommand('update_signature', {...signed, reading});
  // The member may have closed the window in the meantime.
  if (open && window) void renew(open, window);
  else if (failure && contract) showBlock(contract.block_id);
}

export function closeWindow() {
  const open = openFile();
  const closed = open?.window;
  if (open) open.window = undefined;
  renderFile();
  if (closed?.scrolled !== undefined) scrollTo(0, closed.scrolled);
  setTimeout(() => {
    if (closed?.kind === 'contract') {
      scrollTo(0, 0);
      return sendToApp('close_modal');
    }
    sendToApp('exit_preview', {isInPreview: {isInPreview: false}});
    // The preview has ended the builder's edit mode, and these messages start it again. After "navigate_to_edit", the
    // app would show its notice about completed files a second time.
    if (open?.tab !== 'edit') return;
    if (open.view.file.status === 'completed') sendToApp('qn_app_flow_loaded', {flow_id: open.id, tab: open.tab});
    else sendToApp('navigate_to_edit');
  }, CLOSING);
}
