import {datesOf} from '../../records/fileDates';
import {itemsOf, reckonInvoice} from '../../records/invoices';
import type {Block, Revision} from '../../records/smartFiles';
import {isSigned} from '../reports/contractReports';
import {withInner} from './blockTree';
import type {Shown} from './Edit';
import {isBlank} from './validate';

const wordsOf = (revision: Revision, contract: Block) =>
  JSON.stringify(
    withInner(revision, contract)
      .filter(({type}) => type === 'contract_html_block')
      .map(({content}) => [content?.html, content?.fields]),
  );

/** Nobody has signed what has been written since. */
function dropSignatures(revision: Revision, before: Revision) {
  for (const contract of revision.blocks.filter(isSigned)) {
    const old = before.blocks.find(({block_id}) => block_id === contract.block_id);
    if (!old || wordsOf(before, old) === wordsOf(revision, contract)) continue;
    contract.signatures = contract.signatures?.map(({value, value_type, ...signature}) => ({
      ...signature,
      signed_on: null,
    }));
  }
}

/** What a member has begun to write is no longer offered a template, which would replace it. */
function endOverlays(revision: Revision) {
  for (const block of revision.blocks) {
    if (!block.content?.is_overlay_on) continue;
    const isBegun = withInner(revision, block).some(
      inner => itemsOf(inner).length > 0 || (inner.type === 'contract_html_block' && !isBlank(inner.content?.html)),
    );
    if (isBegun) block.content = {...block.content, is_overlay_on: false};
  }
}

/** Works out anew what follows from a change: the sums of an invoice, and the payments that share them. */
export function reckon({records, file, revision}: Shown, before: Revision = revision) {
  reckonInvoice(revision, datesOf(records, file));
  dropSignatures(revision, before);
  endOverlays(revision);
}
