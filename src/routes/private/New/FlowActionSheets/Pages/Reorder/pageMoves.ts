/*
 * Works out the number a moved page gets and whether its new place breaks a rule. Both functions
 * expect the list with the moved page already at its new index. That page still carries its old
 * number there, which is why moveProblem takes the new one separately.
 */
import type {ReportedPage} from '@/bridge/PageReports';
import {doesSchedulerRequirePayment, getPageByActionType, type PageFlag} from '../getPageByActionType';
import type {moveMessages} from './moveMessages';

/** Returns a number between those of the page's new neighbours, so that no other page has to change. */
export function getPageOrder(pages: readonly ReportedPage[], to: number) {
  const above = pages[to - 1]?.order;
  const below = pages[to + 1]?.order;
  // A missing neighbour is replaced by a number 2 away from the other one, so the result is 1
  // beyond the end of the list. Neighbours 2 and 3 give 2.5.
  return ((above ?? below - 2) + (below ?? above + 2)) / 2;
}

/** Returns the problem with a move, if there is one. For some problems, the member can confirm the move anyway. */
export function moveProblem(
  pages: readonly ReportedPage[],
  moved: ReportedPage,
  order: number,
): keyof typeof moveMessages | undefined {
  // If no page has the flag, this returns the moved page's own number. Both comparisons below are
  // then false, so a missing block can't break a rule.
  const orderOf = (flag: PageFlag) => {
    const other = getPageByActionType(pages, flag);
    return other && other.page_id !== moved.page_id ? other.order : order; // a page doesn't conflict with itself
  };
  const isBefore = (flag: PageFlag) => order < orderOf(flag);
  const isAfter = (flag: PageFlag) => order > orderOf(flag);
  const mustPay = doesSchedulerRequirePayment(pages);
  // Needed when the services page moves, as the recaps are then on another page. When the contract
  // page moves, its own flag is read.
  const contract = getPageByActionType(pages, 'isContractContainerBlock');

  // A rule holds the flag that the moved page must have, whether the new place breaks it, and the
  // resulting problem. Pairs are listed from both sides because either page may be the one that
  // moves. The first match wins, so the order of the rules is their priority.
  const rules = [
    ['isPayContainerBlock', isBefore('isInvoiceContainerBlock'), 'PaymentAboveInvoice'],
    ['isPayContainerBlock', mustPay && isBefore('isScheduleContainerBlock'), 'SchedulerAfterPaymentPage'],
    ['isInvoiceContainerBlock', isAfter('isPayContainerBlock'), 'InvoiceBelowPayment'],
    ['isInvoiceContainerBlock', isBefore('isServiceSelectionContainerBlock'), 'InvoiceAboveServices'],
    ['isInvoiceContainerBlock', mustPay && isBefore('isScheduleContainerBlock'), 'SchedulerAfterPaymentPage'],
    ['isServiceSelectionContainerBlock', isAfter('isInvoiceContainerBlock'), 'ServicesBelowInvoice'],
    [
      'isServiceSelectionContainerBlock',
      contract?.isContractRecaps && isAfter('isContractContainerBlock'),
      'ContractAboveServices',
    ],
    [
      'isContractContainerBlock',
      moved.isContractRecaps && isBefore('isServiceSelectionContainerBlock'),
      'ContractAboveServices',
    ],
    [
      'isScheduleContainerBlock',
      mustPay && (isAfter('isInvoiceContainerBlock') || isAfter('isPayContainerBlock')),
      'SchedulerAfterPaymentPage',
    ],
  ] as const;
  return rules.find(([flag, isBroken]) => moved[flag] && isBroken)?.[2];
}
