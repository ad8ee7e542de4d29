import {Log} from '@/core/Log';
import type {SentInvoice} from '@/model/entities/flowFields';
import {NonRealmFlowsManager} from '@/model/entities/NonRealmFlowsManager';
import {FlowService} from '@/model/services/FlowService';
import {loadFlow} from './fetching';
import {getFlowWithId, updateFlowStore} from './lookup';

type PaymentOf = {flowId: string; paymentInvoiceId: string};

type Deposit = {
  id: string;
  paymentId: string;
  paymentInvoiceId: string;
  claimInstantDeposit: boolean;
  source: string;
};

/** Returns null if the payment or its file can't be loaded. */
export async function updateFlowPayment({flowId, paymentInvoiceId}: PaymentOf) {
  try {
    const rawDataPayment = await FlowService.getFlowPayment({flowId, paymentInvoiceId});
    const flow = getFlowWithId(flowId);
    if (!flow) return null;
    flow.updatePaymentByInvoice({paymentInvoiceId, rawDataPayment});
    updateFlowStore({id: flowId}); // the payment was changed in place, so screens need this to render again
    return flow;
  } catch (error) {
    Log.log('updateFlowPayment', error);
    return null;
  }
}

/**
 * Loads the file and the payment for a payment's screen. Rejects with the server's error, so that the screen can show
 * what was deleted. A payment of a recurring invoice has its own copy of the file. Links don't contain the id of the
 * invoice; in that case, returns only the file.
 */
export async function updateFlowAndPayment({flowId, paymentInvoiceId}: Partial<PaymentOf> & {flowId: string}) {
  const record = await loadFlow({flowId, extended: true, active: true});
  NonRealmFlowsManager.instance.createOrUpdateEntityNew(flowId, record);
  if (!paymentInvoiceId) return getFlowWithId(flowId);
  const payment = await FlowService.getFlowPayment({flowId, paymentInvoiceId});
  const flow = getFlowWithId(flowId, true);
  if (flow && payment.is_recurring_payment) {
    const {variables, blocks, pages, theme} = flow;
    const invoice = {variables, blocks, pages, theme, invoiceId: payment.invoice, ...payment};
    flow.sentInvoices = [invoice as SentInvoice];
  }
  return updateFlowPayment({flowId, paymentInvoiceId});
}

export async function claimInstantDeposit(deposit: Deposit) {
  const {id, paymentId, paymentInvoiceId, source} = deposit;
  await FlowService.claimInstantDeposit(id, paymentId, deposit.claimInstantDeposit, source);
  return updateFlowPayment({flowId: id, paymentInvoiceId});
}
