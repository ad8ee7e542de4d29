import type {NonRealmPayment} from '@/model/entities/NonRealmPayment';
import type {FinanceTransaction} from '@/stores/financeRecords';
import {formatCents, formatPriceWithCurrency} from './money';

/** What must not compile: cents where dollars belong, and dollars where cents do. Never called. */
export const refused = (payment: NonRealmPayment, {amount}: FinanceTransaction) => {
  formatCents(amount);
  // @ts-expect-error
  formatPriceWithCurrency(amount);
  // @ts-expect-error
  payment.amount = amount;
  // @ts-expect-error
  formatCents(payment.amount ?? 0);
};
