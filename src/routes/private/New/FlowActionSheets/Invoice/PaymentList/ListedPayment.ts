import {ordinalSuffix} from '@/core/ordinalSuffix';

export interface GivenPayment {
  id: string;
  status?: string;
  amount?: number | string;
  /** The due date as a formatted text. */
  date?: string;
  currencySymbol?: string;
}

export interface ListedPayment extends GivenPayment {
  title: string;
  /** Starts with 1. */
  paymentNumber: number;
  openPaymentReceipt(): void;
}

export const paymentTitle = (number: number) => `${number}${ordinalSuffix(number)} payment`;
