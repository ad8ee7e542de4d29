import {ordinalSuffix} from '@/core/ordinalSuffix';

/** A payment as the opener of the list gives it. */
export interface GivenPayment {
  id: string;
  status?: string;
  amount?: number | string;
  /** The due date, as it is shown. */
  date?: string;
  currencySymbol?: string;
}

/** The same with its place in the list. */
export interface ListedPayment extends GivenPayment {
  title: string;
  /** From 1. */
  paymentNumber: number;
  openPaymentReceipt(): void;
}

export const paymentTitle = (number: number) => `${number}${ordinalSuffix(number)} payment`;
