/*
 * Keeps the payment schedule of each smart file, with its grand total and error message, until it
 * is removed. An update replaces the whole schedule, and observers are notified because the map is
 * shallowly observable.
 */
import {makeAutoObservable, observableShallow} from 'mobx';
import type {InvoicePaymentRecord} from '@/bridge/PageReports';

type Schedule = {payments: readonly InvoicePaymentRecord[]; grandTotal: number; errorMessage: string};
type Update = {smartFileId: string; updatedPayments: Schedule['payments']} & Omit<Schedule, 'payments'>;

export class InvoicePaymentsScheduleStore {
  paymentsBySmartFileId: Record<string, Schedule | undefined> = {};

  constructor() {
    makeAutoObservable(this, {paymentsBySmartFileId: observableShallow});
  }

  getTotalAndError(smartFileId: string) {
    const schedule = this.paymentsBySmartFileId[smartFileId];
    // Both values are undefined if the file has no schedule.
    return {grandTotal: schedule?.grandTotal, errorMessage: schedule?.errorMessage};
  }

  updatePaymentsBySmartFileId({smartFileId, updatedPayments, grandTotal, errorMessage}: Update) {
    this.paymentsBySmartFileId[smartFileId] = {payments: updatedPayments, grandTotal, errorMessage};
  }

  removePaymentsBySmartFileId(smartFileId: string) {
    delete this.paymentsBySmartFileId[smartFileId];
  }
}
