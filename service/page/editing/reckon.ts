import {datesOf} from '../../records/fileDates';
import {addsUp, invoiceIn, invoiceTotals, itemsOf, reckonInvoice, scheduleOf} from '../../records/invoices';
import type {Revision, Signature} from '../../records/smartFiles';
import {isSigned, wordsOf} from '../reports/contractReports';
import {isToBeChosen} from '../reports/paymentReport';
import {withInner} from './blockTree';
import type {Shown} from './Edit';
import {shareAll} from './schedule';
import {isBlank} from './validate';

export const emptied = ({value, value_type, ...signature}: Signature): Signature => ({
  ...signature,
  signed_on: null,
  ...(signature.signed_on && {was_signed: true}),
});

/** Nobody has signed what has been written since; who had signed is asked to approve it. */
function dropSignatures(revision: Revision, before: Revision) {
  for (const contract of revision.blocks.filter(isSigned)) {
    const old = before.blocks.find(({block_id}) => block_id === contract.block_id);
    if (!old || wordsOf(before, old) === wordsOf(revision, contract)) continue;
    contract.signatures = contract.signatures?.map(emptied);
    delete contract.as_signed;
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

const isBalanced = (shown: Shown) =>
  invoiceIn(shown.revision).schedule?.type !== 'payment_schedule_block' ||
  isToBeChosen(shown) ||
  addsUp(scheduleOf(shown.revision), invoiceTotals(shown.revision).grand_total);

/**
 * For a plan that clients have upset by what they chose or paid. Where it does not add up even when it is reckoned anew,
 * what is still to be paid becomes equal parts.
 */
export function balancePlan(shown: Shown) {
  if (isBalanced(shown)) return;
  reckon(shown);
  if (isBalanced(shown)) return;
  shareAll(scheduleOf(shown.revision));
  reckon(shown);
}
