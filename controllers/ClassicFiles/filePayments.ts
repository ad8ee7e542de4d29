import {createPendingTask} from '@/core/createPendingTask';
import {Log} from '@/core/Log';
import {mayHaveSucceeded} from '@/core/mayHaveSucceeded';
import {errorDetails} from '@/core/RequestError';
import {tryAndLog} from '@/core/tryAndLog';
import {notifyFailure} from '@/model/controllers/notifyFailure';
import type {NonRealmPayment} from '@/model/entities/NonRealmPayment';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {notices} from '@/navigation/notices';
import {GENERIC_ERROR} from './fileDetails';
import {announceFile, QUIETLY, refreshWorkspaceFile, storeFile} from './storedFiles';
import {WorkspaceFileService} from './WorkspaceFileService';

type Payment = Pick<NonRealmPayment, 'id' | 'isManual' | 'grandTotal'>;

const refundByJob = (fileId: string, payment_id: string, amount_to_refund: number, expected_to_be_charged: boolean) =>
  createPendingTask('refund_payment', {
    workspace_file_id: fileId,
    payment_id,
    amount_to_refund,
    expected_to_be_charged,
  });

async function reloadFile(fileId: string, news?: object) {
  await tryAndLog('The file after a refund', () => refreshWorkspaceFile(fileId));
  announceFile(news);
}

/** Refunds a payment. If the member has marked it as paid, no money moves: only the record changes. */
export async function refund(file: Pick<NonRealmWorkspaceFile, 'id'>, payment: Payment, amount: number) {
  notices.ongoing(`Refunding $${amount}`);
  try {
    await (payment.isManual
      ? WorkspaceFileService.updateRefundForMarkAsPaid({fileId: file.id, paymentId: payment.id}, amount)
      : refundByJob(file.id, payment.id, amount, false));
  } catch (error) {
    Log.log('refund', error);
    // Only an error with a text means that nothing was refunded. If the response got lost, a retry could refund twice.
    const isRefused = typeof error === 'string';
    notifyFailure(error, 'Failed refunding payment', isRefused ? () => refund(file, payment, amount) : undefined);
    if (!isRefused) await reloadFile(file.id, QUIETLY);
    return;
  }
  await reloadFile(file.id);
  notices.success(`$${amount} refunded`);
}

/** The client has to pay again. */
export async function refundMAPPayment(fileId: string, {id, grandTotal = 0}: Payment) {
  notices.ongoing('Undoing mark as paid...');
  try {
    await refundByJob(fileId, id, grandTotal, true);
  } catch (error) {
    Log.log('refundMAPPayment', error);
    notifyFailure(error, GENERIC_ERROR);
    return reloadFile(fileId, QUIETLY); // the server may have changed the payment before the request failed
  }
  await reloadFile(fileId);
  notices.success(`$${grandTotal} marked as unpaid`);
}

export async function sendPaymentReminder(fileId: string, paymentId: string): Promise<void> {
  notices.ongoing('Sending payment reminder');
  try {
    storeFile(await WorkspaceFileService.sendPaymentReminder({fileId, paymentId}));
  } catch (error) {
    Log.log('sendPaymentReminder', error);
    const {message} = errorDetails(error);
    const reason = typeof message === 'string' && !mayHaveSucceeded(error) ? ` ${message}` : '';
    return void notifyFailure(error, `Can't send payment reminder.${reason}`, () =>
      sendPaymentReminder(fileId, paymentId),
    );
  }
  announceFile({});
  notices.success('Reminder sent');
}

export interface InstantDeposit {
  id: string;
  paymentId: string;
  claimInstantDeposit: boolean;
  source: string;
}

export async function claimInstantDeposit({id, paymentId, claimInstantDeposit, source}: InstantDeposit) {
  await WorkspaceFileService.claimInstantDeposit({fileId: id, paymentId}, claimInstantDeposit, source);
  return refreshWorkspaceFile(id);
}
