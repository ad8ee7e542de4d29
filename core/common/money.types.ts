import type {NonRealmPayment} from '@/model/entities/NonRealmPayment';
import type {FinanceTransaction} from '@/stores/financeRecords';
import {formatCents, formatPriceWithCurrency} from './money';

/** Makes sure that TypeScript doesn't accept cents instead of dollars, or dollars instead of cents. Never called. */
export const refused = (payment: NonRealmPayment, {amount}: FinanceTransaction) => {
  formatCents(amount);
  // @ts-expect-error
  formatPriceWithCurrency(amount);
  // @ts-expect-error
  payment.amount = amount;
  // @ts-expect-error
  formatCents(payment.amount ?? 0);
};
