/*
 * Holds the texts shown when a page move breaks the order that the blocks need. The keys are the
 * problems that moveProblem can return, and its return type is taken from them, so a new problem
 * needs an entry here first. The reorder controller picks the kind of dialog by confirmButtonText:
 * without it the move is refused with an error, with it the member is asked. Adding that text to
 * an entry therefore turns a refusal into a choice.
 */
import {EntityUINames} from '@/constants/EntityUINames';

const FILE = EntityUINames.FILE_SINGLE;
/**
 * Shared by two entries, because the invoice and payment pages can get into the wrong order by
 * moving either one.
 */
const SEE_INVOICE_FIRST = 'Clients must be able to view the invoice itself prior to making an online payment.';

/** If a message has a confirm button, the member can move the page anyway. */
export const moveMessages: Record<
  | 'PaymentAboveInvoice'
  | 'InvoiceBelowPayment'
  | 'InvoiceAboveServices'
  | 'ServicesBelowInvoice'
  | 'ContractAboveServices'
  | 'SchedulerAfterPaymentPage',
  {title: string; text: string; confirmButtonText?: string; declineButtonText?: string}
> = {
  PaymentAboveInvoice: {title: 'Payment page can’t come before the invoice page', text: SEE_INVOICE_FIRST},
  InvoiceBelowPayment: {title: 'Invoice page can’t come after the payment page', text: SEE_INVOICE_FIRST},
  InvoiceAboveServices: {
    title: 'Pages with Services blocks can’t come after pages with an Invoice block',
    text: 'Because services selected by your clients are added to an invoice, you can’t place a page with Services after a page with an Invoice.',
  },
  ServicesBelowInvoice: {
    title: 'Service selection page can’t come after an invoice page',
    text: 'Because services are added to your invoice so clients can pay for them, you can only move this page anywhere before your invoice page.',
  },
  ContractAboveServices: {
    title: 'We will need to delete your recaps from your contract',
    text: `You’ve ordered your blocks around so that a contract comes before service selections.\n\nTherefore we can’t display recaps of selected services or payments - as your client will only get to service selections in your ${FILE} after viewing this contract.`,
    confirmButtonText: 'MOVE AND DELETE RECAPS',
    declineButtonText: "NO, DON'T MOVE",
  },
  SchedulerAfterPaymentPage: {
    title: 'Reorder pages?',
    text: 'Moving the scheduler page after the payment page will change scheduling settings, the session will be scheduled immediately on client selection, after the client made a payment.',
    confirmButtonText: 'REORDER PAGES',
    declineButtonText: "DON'T REORDER",
  },
};
