/*
 * Adds, changes and deletes the payments of a file. Requests are queued under the file's id, and
 * the answer is stored before the change is tracked. Adding and editing leave errors to the
 * caller, whereas `markAsPaid` and `deletePayment` show notices, catch the error and offer a
 * retry. Except for a new amount, the changes come with a check on the stored data that tells
 * whether they have taken effect.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {enqueue} from '@/core/enqueue';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {notifyFailure} from '@/model/controllers/notifyFailure';
import type {NonRealmPayment} from '@/model/entities/NonRealmPayment';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {notices} from '@/navigation/notices';
import {amountRule, type DueDateChoice, dateRule, isSameDateRule} from './paymentRules';
import {toAmount} from './pricingEdits';
import {announceFile, getFileById, storeAddition, storeChange, storeFile} from './storedFiles';
import {type PaymentPlace, WorkspaceFileService} from './WorkspaceFileService';

const {_SUCCESS} = ANALYTICS_EVENT_NAMES;

/**
 * Takes the type from the stored file, so an invoice is tracked with the page "invoice_payments".
 */
const track = (fileId: string, type: string) =>
  QNAnalyticsController.newTrackWithProperties(_SUCCESS, 'auto_save_payment_changes', {
    type,
    page: `${getFileById(fileId)?.type}_payments`,
  });

export const createPayment = (fileId: string) =>
  enqueue(fileId, async () => {
    const file = await storeAddition({
      fileId,
      name: 'payment',
      add: () => WorkspaceFileService.createPayment(fileId),
      allIn: held => held.getPayments(),
    });
    track(fileId, 'added');
    return file;
  });

/** Resolves to false without a request if the field is empty. */
export async function updatePayment({fileId, entity, edited}: PaymentEdit) {
  const amount = toAmount(edited.grandTotal);
  // Compares with `undefined` and not for falsiness, so an amount of 0 is still sent.
  if (amount === undefined) return false;
  const changes = {amount_calc_info: amountRule(amount)};
  const place = {fileId, paymentId: entity.id};
  await enqueue(fileId, async () => storeFile(await WorkspaceFileService.updatePayment(place, changes)));
  track(fileId, 'amount');
  return true;
}

interface PaymentEdit {
  fileId: string;
  entity: {id: string};
  edited: {grandTotal?: string | number};
}

export async function updatePaymentDate(fileId: string, payment: NonRealmPayment, choice: DueDateChoice) {
  const date_calc_info = dateRule(choice);
  const place = {fileId, paymentId: payment.id};
  const change = () => WorkspaceFileService.updatePayment(place, {date_calc_info});
  // The check ignores the file and reads the caller's `payment` when it runs. It can therefore see
  // the new date only if `payment` is the object that storing updates, not a copy.
  await enqueue(fileId, () => storeChange(fileId, change, () => isSameDateRule(date_calc_info, payment.dateCalcInfo)));
  track(fileId, 'due date');
  return true;
}

interface PaidByHand {
  /** "YYYY-MM-DD" */
  chargeDate: string;
  /** "cash", "check" or a text that the member has typed. */
  chargeDescription: string;
  /**
   * Used only for tracking; the request finds the payment by its id.
   */
  index: number;
}

/** Shows a notice and resolves to true if the payment is now marked as paid. */
export async function markAsPaid(
  file: NonRealmWorkspaceFile,
  payment: NonRealmPayment,
  paid: PaidByHand,
): Promise<boolean> {
  const {id: fileId, type: file_type} = file;
  const place = {fileId, paymentId: payment.id};
  notices.ongoing(`Marking $${payment.getAskedTotal()} as paid...`);
  try {
    const changes = {charge_date: paid.chargeDate, charge_description: paid.chargeDescription, is_paid: true};
    // Being paid is not enough: a payment that was settled in another way meanwhile must not pass
    // for this change. It also has to be manual and have the same description, so "cash" doesn't
    // match a payment marked with "check". The date isn't compared.
    const isMarked = () =>
      payment.isStatusPaid() && payment.isManual === true && payment.chargeDescription === paid.chargeDescription;
    await enqueue(fileId, () =>
      storeChange(fileId, () => WorkspaceFileService.updatePayment(place, changes), isMarked),
    );
  } catch (error) {
    Log.log('markAsPaid', error);
    // Starts over with the same arguments, including the notice. Its result doesn't reach the
    // first caller, who has already got `false`.
    const retry = () => markAsPaid(file, payment, paid);
    // No retry if the payment has been paid in another way meanwhile.
    notifyFailure(error, 'Failed marking payment as paid', payment.allowShowReceipt() ? undefined : retry);
    return false;
  }
  // Comes after the change is stored, so the status and the payment method describe the payment as
  // paid.
  QNAnalyticsController.newTrackWithProperties(_SUCCESS, 'mark_as_paid', {
    file_type,
    status: file.getFileStatus(),
    payment: paid.index,
    method_of_payment: payment.getPaymentDescription(),
  });
  announceFile();
  notices.success(`$${payment.amount} marked as paid`);
  return true;
}

/** Resolves to the changed file, or to `undefined` if the payment was not deleted. Shows a notice in both cases. */
export async function deletePayment(place: PaymentPlace): Promise<NonRealmWorkspaceFile | undefined> {
  notices.ongoing('Deleting payment');
  try {
    // True as well when no payments are left, since `every` holds for an empty list. With the
    // payments "a" and "b", deleting "b" counts as done once the list has just "a".
    const isGone = (file: NonRealmWorkspaceFile) => file.getPayments().every(({id}) => id !== place.paymentId);
    const file = await enqueue(place.fileId, () =>
      storeChange(place.fileId, () => WorkspaceFileService.deletePayment(place), isGone),
    );
    track(place.fileId, 'delete');
    notices.success('Payment deleted');
    return file;
  } catch (error) {
    Log.log('deletePayment', error);
    // A successful retry shows its own notice, but the first caller has already received
    // `undefined` and doesn't get the file.
    notifyFailure(error, 'Failed deleting payment', () => deletePayment(place));
    return undefined;
  }
}
