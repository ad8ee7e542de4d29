/*
 * Checks the rules for moving pages and the order numbers that moves produce. Pages are built from
 * short kind names, and drop rearranges them the way the reorder controller does before it asks
 * for a problem. The table covers moves of either page of a pair, and moves that must stay
 * allowed.
 */
import {expect, test} from 'vitest';
import type {ReportedPage} from '@/bridge/PageReports';
import {getPageOrder, moveProblem} from './pageMoves';

/**
 * Some kinds differ by one flag to show that it decides the result: session lacks the required
 * payment of paidSession, and plainContract lacks the recaps of contract.
 */
const flagged = {
  services: {isServiceSelectionContainerBlock: true},
  contract: {isContractContainerBlock: true, isContractRecaps: true},
  plainContract: {isContractContainerBlock: true},
  paidSession: {isScheduleContainerBlock: true, isSchedulePageIsDefault: true, isSchedulePageIsRequireToPay: true},
  session: {isScheduleContainerBlock: true, isSchedulePageIsDefault: true},
  invoice: {isInvoiceContainerBlock: true},
  payment: {isPayContainerBlock: true},
  servicesAndInvoice: {isServiceSelectionContainerBlock: true, isInvoiceContainerBlock: true},
  text: {},
};
type Kind = keyof typeof flagged;

/**
 * The kind is also the page_id, so a list must not contain the same kind twice. The order numbers
 * start at 1.
 */
const pagesOf = (kinds: Kind[]): ReportedPage[] =>
  kinds.map((kind, index) => ({
    page_id: kind,
    title: kind,
    order: index + 1,
    root_block_id: `root-${kind}`,
    ...flagged[kind],
  }));

/** Returns the problem, if any, with dropping a page at another place. */
function drop(kinds: Kind[], from: number, to: number) {
  // The target index counts places after the page has been taken out. For invoice and payment,
  // moving 1 to 0 puts payment first with the number 0, which is less than the invoice's 1, so the
  // result is PaymentAboveInvoice.
  const pages = pagesOf(kinds);
  const [moved] = pages.splice(from, 1);
  pages.splice(to, 0, moved);
  return moveProblem(pages, moved, getPageOrder(pages, to));
}

// A case without a problem expects undefined. Where a move breaks two rules, as when payment goes
// above both paidSession and invoice, the expected problem is that of the earlier rule.
test.each<{pages: Kind[]; from: number; to: number; problem?: string}>([
  {pages: ['invoice', 'payment'], from: 1, to: 0, problem: 'PaymentAboveInvoice'},
  {pages: ['invoice', 'payment'], from: 0, to: 1, problem: 'InvoiceBelowPayment'},
  {pages: ['paidSession', 'invoice', 'payment'], from: 2, to: 0, problem: 'PaymentAboveInvoice'},
  {pages: ['invoice', 'paidSession', 'payment'], from: 2, to: 1, problem: 'SchedulerAfterPaymentPage'},
  {pages: ['paidSession', 'invoice', 'payment'], from: 1, to: 0, problem: 'SchedulerAfterPaymentPage'},
  {pages: ['paidSession', 'invoice', 'payment'], from: 0, to: 1, problem: 'SchedulerAfterPaymentPage'},
  {pages: ['session', 'invoice', 'payment'], from: 0, to: 2},
  {pages: ['services', 'invoice'], from: 1, to: 0, problem: 'InvoiceAboveServices'},
  {pages: ['services', 'invoice'], from: 0, to: 1, problem: 'ServicesBelowInvoice'},
  {pages: ['services', 'contract'], from: 0, to: 1, problem: 'ContractAboveServices'},
  {pages: ['services', 'contract'], from: 1, to: 0, problem: 'ContractAboveServices'},
  {pages: ['services', 'plainContract'], from: 1, to: 0},
  {pages: ['services', 'text', 'invoice'], from: 1, to: 2},
  // A page that contains both blocks doesn't conflict with itself.
  {pages: ['text', 'servicesAndInvoice', 'contract'], from: 1, to: 0},
  {pages: ['servicesAndInvoice', 'text', 'payment'], from: 0, to: 1},
])('moving page $from of $pages to $to causes the problem: $problem', ({pages, from, to, problem}) => {
  expect(drop(pages, from, to)).toBe(problem);
});

test('a moved page gets a number between its new neighbours, and the other pages keep theirs', () => {
  // The page at the target index is the moved one. Its own old number is in the list but must not
  // affect the result.
  const at = (orders: number[], to: number) =>
    getPageOrder(
      orders.map(order => ({order}) as ReportedPage),
      to,
    );
  // No page above: the one below has 1, so (-1 + 1) / 2 gives 0.
  expect(at([3, 1, 2], 0)).toBe(0);
  // No page below: the one above has 3, so (3 + 5) / 2 gives 4.
  expect(at([2, 3, 1], 2)).toBe(4);
  expect(at([2, 1, 3], 1)).toBe(2.5);
});
