import {datesOf} from '../../records/fileDates';
import {addsUp, invoiceIn, invoiceTotals, recalculateInvoice, scheduleOf} from '../../records/invoices';
import {isPlanAhead} from '../../records/progress';
import type {Block, Revision, Signature} from '../../records/smartFiles';
import {hasClientSigned} from '../contractSignatures';
import {readingIn} from '../reports/contractReading';
import {isSigned, wordsOf} from '../reports/contractReports';
import {isBegun} from '../reports/isBegun';
import type {Shown} from './Edit';
import {shareAll} from './schedule';

export const emptied = ({value, value_type, ...signature}: Signature): Signature => ({
  ...signature,
  signed_on: null,
  ...(signature.signed_on && {was_signed: true}),
});

/** Sorted, so that they can be compared. */
export const sumsIn = (shown: Shown, contract: Block) =>
  Object.values(readingIn(shown, contract).recaps)
    .flat()
    .map(([, sum]) => sum)
    .toSorted()
    .join();

/**
 * Removes signatures from contracts that have changed. If the text has changed, all signers have to approve it again.
 * If only amounts have changed, the member who changed them doesn't have to. After a client has signed, the contract
 * keeps its amounts.
 */
function dropSignatures(shown: Shown, before: Revision, member_id: string | undefined) {
  const {revision} = shown;
  for (const contract of revision.blocks.filter(isSigned)) {
    const old = before.blocks.find(({block_id}) => block_id === contract.block_id);
    if (!old) continue;
    if (wordsOf(before, old) !== wordsOf(revision, contract)) {
      contract.signatures = contract.signatures?.map(emptied);
      delete contract.as_signed;
    } else if (!hasClientSigned(contract) && sumsIn({...shown, revision: before}, old) !== sumsIn(shown, contract)) {
      contract.signatures = contract.signatures?.map(one => (one.signee_id === member_id ? one : emptied(one)));
    }
  }
}

/** Once a block has content, the app no longer offers a template or another layout, which would replace it. */
function endOffers(revision: Revision) {
  for (const block of revision.blocks) {
    const {is_overlay_on, is_finished} = block.content ?? {};
    const ended = is_overlay_on ? {is_overlay_on: false} : is_finished === false && {is_finished: true};
    if (ended && isBegun(revision, block)) block.content = {...block.content, ...ended};
  }
}

export function recalculate(shown: Shown, before = shown.revision, member_id?: string) {
  const {records, file, revision} = shown;
  recalculateInvoice(revision, datesOf(records, file));
  if (before !== revision) dropSignatures(shown, before, member_id);
  endOffers(revision);
}

const isBalanced = (shown: Shown) =>
  invoiceIn(shown.revision).schedule?.type !== 'payment_schedule_block' ||
  isPlanAhead(shown.revision) ||
  addsUp(scheduleOf(shown.revision), invoiceTotals(shown.revision).grand_total);

/** If the payments still don't add up to the total, all open ones become equal parts. */
export function balancePlan(shown: Shown) {
  if (isBalanced(shown)) return;
  recalculate(shown);
  if (isBalanced(shown)) return;
  shareAll(scheduleOf(shown.revision));
  recalculate(shown);
}
