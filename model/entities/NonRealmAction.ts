/*
 * Describes one action with its status, its page and a part for its kind. Contract and invoice
 * parts carry the counts behind the progress text. Services and schedules share one manager, since
 * neither has anything to count.
 */
import {ActionStatus} from '@/constants/ActionStatus';
import {ActionTypes} from '@/constants/ActionTypes';
import {entityWith} from './base/entityWith';
import {always, part} from './base/fields';
import type {FlowActionContract} from './FlowActionContract';
import {FlowActionContractManager} from './FlowActionContractManager';
import type {FlowActionInvoice} from './FlowActionInvoice';
import {FlowActionInvoiceManager} from './FlowActionInvoiceManager';
import type {FlowActionService} from './FlowActionService';
import {FlowActionServiceManager} from './FlowActionServiceManager';

/**
 * Types outside this list have no presentable name, so getTypePresentable() returns undefined for
 * them.
 */
const LABELLED: readonly (ActionTypes | undefined)[] = [
  ActionTypes.INVOICE,
  ActionTypes.RECURRING_INVOICE,
  ActionTypes.CONTRACT,
  ActionTypes.SERVICE,
  ActionTypes.SCHEDULE,
];

/** An action that a smart file asks for: the client has to sign, pay, choose or book something. */
export class NonRealmAction extends entityWith({
  status: always<ActionStatus>(),
  type: always<ActionTypes>(),
  pageNumber: always<number>(),
  contract: part<FlowActionContract>(() => FlowActionContractManager.instance),
  invoice: part<FlowActionInvoice>(() => FlowActionInvoiceManager.instance),
  service: part<FlowActionService>(() => FlowActionServiceManager.instance),
  schedule: part<FlowActionService>(() => FlowActionServiceManager.instance),
}) {
  getTypePresentable() {
    return LABELLED.includes(this.type) ? this.type : undefined;
  }

  getProgressText() {
    // Progress is shown only while the action is under way. After that, a service gives an empty
    // text, and types without a case of their own give undefined.
    if (this.status !== ActionStatus.IN_PROGRESS) return '';
    switch (this.type) {
      case ActionTypes.INVOICE:
        return progress(this.invoice?.paymentsPaid, this.invoice?.totalPayments);
      case ActionTypes.CONTRACT:
        return progress(this.contract?.signaturesSigned, this.contract?.totalSignatures);
      case ActionTypes.SERVICE:
        return '';
      default:
        return undefined;
    }
  }
}

/**
 * Without a total there is nothing to show, but a missing count is taken as 0: a total of 3 gives
 * "(0 of 3)". The class above can use this constant because it reads it only when a method is
 * called.
 */
const progress = (done?: number | null, total?: number | null) => (total == null ? '' : `(${done ?? 0} of ${total})`);
