/*
 * Turns a finance record into the plain values that the details sheet shows. Two questions steer
 * it: whether the record is posted, and whether it was paid by card. The answers pick the sign,
 * the category and the rows that `whatFor` puts ahead of the type and ID.
 */
import {TransactionDirection, TransactionType} from '@/controllers/Finance/FinanceTypes';
import {isSupportedCurrency} from '@/controllers/Finance/isSupportedCurrency';
import {DateUtils} from '@/core/DateUtil';
import type {FinanceAuthorization, FinanceTransaction} from '@/stores/financeRecords';
import {methodLabels, typeLabels} from './transactionLabels';

export type FinanceRecord = FinanceAuthorization | FinanceTransaction;

/** A posted transaction has a type. A payment that the bank is still checking has none. */
export const isTransaction = (item: FinanceRecord): item is FinanceTransaction => 'type' in item;

/**
 * A posted record needs more than a merchant key: it must also be a purchase. The key may hold
 * null, so `merchant` is read with `?.` later.
 */
const paidByCard = (item: FinanceRecord) =>
  'merchant' in item && (!isTransaction(item) || item.type === TransactionType.PURCHASE) ? item : undefined;

/**
 * An undefined text, such as a label that isn't found, becomes empty, so the row stays with its
 * title.
 */
const row = (title: string, text = '') => ({title, text});

function whatFor(item: FinanceRecord) {
  const card = paidByCard(item);
  if (card) return [row('Payment method', methodLabels[card.paymentMethod]), row('Where', card.merchant?.location)];
  if (!isTransaction(item)) return [];
  if ('merchant' in item || item.type !== TransactionType.ORIGINATED_ACH) return [row('Reason', item.summary)];

  // `||` lets an empty counterparty name fall back to the summary. Without a counterparty, the two
  // account rows are left out.
  const {counterparty, summary, expectedCompletionDate: arrival} = item;
  return [
    row('Reason', counterparty?.name || summary),
    ...(counterparty
      ? [row('Bank account number', counterparty.accountNumber), row('Routing number', counterparty.routingNumber)]
      : []),
    row('Expected arrival date', DateUtils.formatDate(arrival, 'MMM D, YYYY') ?? arrival),
  ];
}

export function transactionFacts(item: FinanceRecord) {
  // Undefined for a pending charge, which therefore counts as an expense. A posted record does so
  // only if it's a debit, so a refunded purchase with direction 'Credit' gets no minus sign.
  const posted = isTransaction(item) ? item : undefined;
  const card = paidByCard(item);

  return {
    date: item.createdAt,
    amountInCents: item.amount,
    currency: isSupportedCurrency(item.currency) ? item.currency : '$',
    isExpense: !posted || posted.direction === TransactionDirection.DEBIT,
    expenseDetails: card && {cardLast4Digits: card.cardLast4Digits, merchant: card.merchant?.name},
    category: posted ? posted.category : card?.merchant?.category,
    projectName: item.project?.name,
    additionalInfo: [
      ...whatFor(item),
      row('Transaction type', posted ? typeLabels[posted.type] : 'Authorization'),
      row('Transaction ID', item.id),
    ],
  };
}
