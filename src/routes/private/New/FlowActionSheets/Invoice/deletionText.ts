/*
 * Builds the subtitle for the deletion question. A scheduler that requires payment takes
 * precedence over the page titles, because the deletion then changes how sessions are booked.
 */
import type {ReportedPage} from '@/bridge/PageReports';
import {TBlockType} from '@/constants/BlockEnums';
import {doesSchedulerRequirePayment, getPageByActionType} from '../Pages/getPageByActionType';

/** An invoice and its payment block are deleted together, even if they are on different pages. */
export function deletionText(blockType: string, pages: readonly ReportedPage[]) {
  const isInvoice = blockType === TBlockType.InvoiceBlock;
  if (doesSchedulerRequirePayment(pages)) {
    const [deleted, other] = isInvoice ? ['invoice', 'payment'] : ['payment', 'invoice'];
    return (
      `The ${deleted} block and the ${other} block will both be deleted.\n\n` +
      'Then, if your client selects a session, it will be scheduled immediately (without payment).'
    );
  }
  // Looks for the page of the counterpart, not of the block being deleted: for an invoice that is
  // the payment page.
  const page = getPageByActionType(pages, isInvoice ? 'isPayContainerBlock' : 'isInvoiceContainerBlock');
  // Gives “Payment” page when the page is found, and "a page" otherwise.
  const place = `${page ? `“${page.title}”` : 'a'} page in this Flow.`;
  return isInvoice
    ? `Deleting this invoice will also delete the payment block on ${place}`
    : `Deleting online payments will also delete the invoice on ${place}`;
}
