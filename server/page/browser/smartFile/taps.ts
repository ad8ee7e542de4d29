import type {Block} from '../../../records/smartFiles';
import type {Report, View} from '../../protocol';
import {enqueueCommand} from '../commandQueue';
import {type OpenFile, openFile, pagesOf, sendToApp} from './openFile';
import {renderFile} from './renderFile';
import {leaveField} from './sendCommand';
import {showBlock} from './showBlock';
import {saveTyped} from './typing';

/** Each warning is shown once while the file is open. */
const warned = new WeakMap<OpenFile, Set<string>>();

const parentOf = ({blocks}: View, {block_id}: Block) => blocks.find(({children}) => children.includes(block_id));

/** Returns "contract" or "invoice" if the block is part of a signed contract or a paid invoice. */
function boundAround(view: View, block: Block | undefined): string | undefined {
  if (!block) return undefined;
  const {isContractDisabled, isDeleteDisabled} = view.reports[block.block_id] ?? {};
  if (block.type === 'contract_block' && (isContractDisabled || isDeleteDisabled)) return 'contract';
  if (block.type === 'invoice_container_block' && isDeleteDisabled) return 'invoice';
  return boundAround(view, parentOf(view, block));
}

function unwarned(open: OpenFile, id: string) {
  const block = open.view.blocks.find(({block_id}) => block_id === id);
  const blockType = boundAround(open.view, block);
  return blockType && !warned.get(open)?.has(blockType) ? blockType : undefined;
}

function warnOnce(open: OpenFile, id: string) {
  const blockType = unwarned(open, id);
  if (!blockType) return;
  warned.set(open, new Set(warned.get(open)).add(blockType));
  // Text that is typed before the member responds would remove the signatures.
  if (blockType === 'contract') leaveField();
  sendToApp('open_edit_block_warning', {blockType: {blockType}});
}

export function select(report: Report) {
  const open = openFile();
  if (!open) return;
  const {block_id, type} = report as {block_id: string; type: string};
  open.selected = {block_id, type};
  renderFile();
  sendToApp('block_selected', {block: report});
  showBlock(block_id);
  warnOnce(open, block_id);
}

/**
 * Shows the warning about a signed contract before anything changes its text. The warning after a tap isn't enough:
 * fields open their own sheet, the Tab key moves into the text without a tap, and on a slow connection the warning
 * comes late.
 */
function askFirst(event: Event) {
  const open = openFile();
  const id = (event.target as Element).closest('.edit .contract_html_block')?.getAttribute('data-key');
  if (!open || !id || !unwarned(open, id)) return;
  event.preventDefault();
  event.stopPropagation();
  leaveField(); // a phone's keyboard types even though the event is canceled
  void enqueueCommand(() => unwarned(open, id) && select(open.view.reports[id]));
}
for (const change of ['click', 'contextmenu', 'beforeinput']) document.addEventListener(change, askFirst, true);

/** The app needs both messages: the first one fills the bottom bar, the second one shows it again. */
export function unselect() {
  const open = openFile();
  if (!open) return;
  open.selected = null;
  renderFile();
  sendToApp('block_unselected', pagesOf(open));
  sendToApp('unselect_all_done');
}

/** In the edit tab, a tap selects the innermost element that has a report. */
export function onTap(event: Event) {
  const open = openFile();
  const tapped = event.target as Element;
  if (tapped.closest('a')) event.preventDefault(); // links don't work inside the app
  if (!open || open.window || open.tab !== 'edit') return;

  for (let at = tapped.closest('[data-key]'); at; at = at.parentElement?.closest('[data-key]') ?? null) {
    const id = at.getAttribute('data-key') ?? '';
    const report = open.view.reports[id];
    if (!report) continue;
    // By the time this runs, the newer report contains text that was still being saved.
    if (id !== open.selected?.block_id || open.isForgotten)
      void enqueueCommand(() => select(open.view.reports[id] ?? report));
    return;
  }
  if (!open.selected) return;
  void enqueueCommand(async () => {
    await saveTyped();
    unselect();
  });
}
