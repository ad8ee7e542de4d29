/*
 * Picks the warning by the flags of the page, checked in the order invoice, payment, scheduler.
 * Invoice and payment go together, so deleting one names the page that holds the other. A result
 * of undefined means there is nothing to warn about.
 */
import type {ReportedPage} from '@/bridge/PageReports';
import {EntityUINames} from '@/constants/EntityUINames';
import {doesSchedulerRequirePayment, getPageByActionType} from '../getPageByActionType';

const FILE = EntityUINames.FILE_SINGLE;

/** Explains what else is deleted or canceled together with a page. */
export function deletePageNote(page: ReportedPage, pages: readonly ReportedPage[]) {
  // Depends on the whole list, not on the deleted page. It is added only to the invoice and
  // payment notes, because those deletions take away the payment that the scheduler requires.
  const freeSession = doesSchedulerRequirePayment(pages)
    ? '\n\nThen, if your client selects a session, it will be scheduled immediately (without payment).'
    : '';
  if (page.isInvoiceContainerBlock) {
    const payment = getPageByActionType(pages, 'isPayContainerBlock');
    if (!payment) return undefined;
    return `Deleting a page with an Invoice will also delete the payment block on “${payment.title}” page in this ${FILE}. ${freeSession}`;
  }
  if (page.isPayContainerBlock) {
    const invoice = getPageByActionType(pages, 'isInvoiceContainerBlock');
    if (!invoice) return undefined;
    return `Deleting a page with online payments will also delete the invoice on “${invoice.title}” page in this ${FILE}. ${freeSession}`;
  }
  // A scheduler page still flagged as default gets no note; the texts below are for one with a
  // session.
  if (!page.isScheduleContainerBlock || page.isSchedulePageIsDefault) return undefined;

  const scheduler = getPageByActionType(pages, 'isScheduleContainerBlock');
  const session = `Your session —${scheduler?.scheduleSessionName ?? ''}—`;
  return scheduler?.isSchedulePageWithFutureMeeting
    ? `${session} will be canceled and your client will be notified by email.`
    : `${session} will be removed from your calendar.`;
}
