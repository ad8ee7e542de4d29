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

/** The sums that a contract repeats of the invoice, in whatever order. */
export const sumsIn = (shown: Shown, contract: Block) =>
  Object.values(readingIn(shown, contract).recaps)
    .flat()
    .map(([, sum]) => sum)
    .toSorted()
    .join();

/**
 * Nobody has signed what has been written since; who had signed is asked to approve it. Of other sums the member knows who
 * has changed them. What a client has signed keeps its own.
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

/** What a member has begun is no longer offered a template or another layout, which would replace it. */
function endOffers(revision: Revision) {
  for (const block of revision.blocks) {
    const {is_overlay_on, is_finished} = block.content ?? {};
    const ended = is_overlay_on ? {is_overlay_on: false} : is_finished === false && {is_finished: true};
    if (ended && isBegun(revision, block)) block.content = {...block.content, ...ended};
  }
}

/** Works out anew what follows from a change: the sums of an invoice, and the payments that share them. */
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

/**
 * For a plan that clients have upset by what they chose or paid. Where it does not add up even when it is reckoned anew,
 * what is still to be paid becomes equal parts.
 */
export function balancePlan(shown: Shown) {
  if (isBalanced(shown)) return;
  recalculate(shown);
  if (isBalanced(shown)) return;
  shareAll(scheduleOf(shown.revision));
  recalculate(shown);
}
