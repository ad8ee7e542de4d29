/*
 * Holds how many payments an invoice action has and needs.
 */
import {entityWith} from './base/entityWith';
import {always} from './base/fields';

export class FlowActionInvoice extends entityWith({
  paymentsPaid: always<number>(),
  totalPayments: always<number>(),
}) {}
