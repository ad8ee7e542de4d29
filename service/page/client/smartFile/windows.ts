import type {Json} from '../../../http/Input';
import {drawFile} from './drawFile';
import {loadView} from './goToFlow';
import {openFile, tell} from './openFile';

/** The builder below takes the page over that much later; what is posted earlier reaches the closed window. */
const CLOSING = 500;

/** The file as clients see it now, or as they will. */
export async function openPreview({isActiveRevision}: Json) {
  const open = openFile();
  if (!open) return;
  const view = await loadView(open.id, isActiveRevision === true);
  if (!view) return;
  open.window = {kind: 'preview', view, page_id: open.page_id, width: 'mobile'};
  drawFile();
  scrollTo(0, 0);
  tell('go_to_preview_loaded');
}

export function setWidth(width: 'mobile' | 'desktop') {
  const open = openFile();
  if (open?.window) open.window.width = width;
  drawFile();
}

/** The contract alone, so that the member can sign it. */
export function openContract() {
  const open = openFile();
  if (!open) return;
  const contract = open.view.blocks.find(({type}) => type === 'contract_block');
  open.window = {kind: 'contract', view: open.view, page_id: contract?.page_id ?? open.page_id, width: 'mobile'};
  drawFile();
  scrollTo(0, 0);
  tell('modal_loaded');
}

export function closeWindow() {
  const open = openFile();
  const closed = open?.window;
  if (open) open.window = undefined;
  drawFile();
  setTimeout(() => {
    if (closed?.kind === 'contract') return tell('close_modal');
    tell('exit_preview', {isInPreview: {isInPreview: false}});
    // The builder has left its edit mode for the preview, and nothing else brings it back.
    if (open?.tab === 'edit') tell('navigate_to_edit');
  }, CLOSING);
}
