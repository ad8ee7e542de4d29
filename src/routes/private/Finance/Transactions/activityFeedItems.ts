/*
 * Turns loaded authorizations and transactions into one flat array of rows, with a title row ahead
 * of each of the two groups. A record's row carries ready-made text for title, date and amount,
 * and also the record itself. Where a group has no records, a single row takes their place and
 * tells whether the data is loading, has failed or is really empty.
 */
import {TransactionDirection} from '@/controllers/Finance/FinanceTypes';
import {formatCents} from '@/core/common/money';
import {DateUtils} from '@/core/DateUtil';
import {parseDate} from '@/core/date/parseDate';
import type {LoadStatus} from '@/src/app/Components/lists/useLoaded';
import type {FinanceAuthorization, FinanceTransaction} from '@/stores/financeRecords';
import {typeLabels} from '../TransactionDetails/transactionLabels';

type RowKind = 'pending' | 'income' | 'expense';

export interface TransactionItem {
  type: 'transaction';
  record: FinanceAuthorization | FinanceTransaction;
  title: string;
  date: string;
  amount: string;
  kind: RowKind;
}

export type FeedItem =
  | {type: 'section'; title: string}
  | {type: 'empty'; text: string}
  | {type: 'loading'}
  | {type: 'failed'}
  | TransactionItem;

export interface Activity {
  authorizations: readonly FinanceAuthorization[];
  transactions: readonly FinanceTransaction[];
  status: LoadStatus;
}

function transactionItem(
  record: FinanceAuthorization | FinanceTransaction,
  name: string,
  category: string | undefined,
  kind: RowKind,
): TransactionItem {
  // `filter(Boolean)` drops a missing name or category, so 'Cafe' without a category gives 'Cafe'
  // and not 'Cafe | '. Only income goes without the dash, so a pending record reads as money going
  // out.
  return {
    type: 'transaction',
    record,
    title: [name, category].filter(Boolean).join(' | '),
    // Formats a `Date` instead of the string, so that the day is that of the member's time zone.
    date: DateUtils.formatDate(parseDate(record.createdAt), 'MMM D, YYYY') ?? '',
    amount: `${kind === 'income' ? '' : '–'}${record.currency}${formatCents(record.amount)}`,
    kind,
  };
}

const NO_MERCHANT = {name: 'Authorization', category: undefined};

function pendingItem(record: FinanceAuthorization) {
  const {name, category} = record.merchant ?? NO_MERCHANT;
  return transactionItem(record, name, category, 'pending');
}

function postedItem(record: FinanceTransaction) {
  // `||` binds tighter than the conditional. The summary is therefore a fallback only for records
  // without a `merchant` key. If the key is there but the merchant has no name, the type label
  // below is used.
  const name = 'merchant' in record ? record.merchant?.name : record.counterparty?.name || record.summary;
  const kind = record.direction === TransactionDirection.CREDIT ? 'income' : 'expense';
  return transactionItem(record, name || typeLabels[record.type] || '', record.category, kind);
}

/** Shows loaded records even during another request. "No records" is only shown after a successful one. */
function section(title: string, items: FeedItem[], status: LoadStatus, emptyText: string): FeedItem[] {
  // Any status but 'ready' doubles as the row type: 'failed' gives `{type: 'failed'}`. A new
  // status thus needs a matching member in `FeedItem`.
  const inPlaceOfRows: FeedItem = status === 'ready' ? {type: 'empty', text: emptyText} : {type: status};
  return [{type: 'section', title}, ...(items.length ? items : [inPlaceOfRows])];
}

/** Returns the rows for pending and for posted transactions. Each group keeps the bank's order. */
export const activityFeedItems = ({authorizations, transactions, status}: Activity): FeedItem[] => [
  ...section('Pending', authorizations.map(pendingItem), status, 'No payments/card charges being processed'),
  ...section('Recent', transactions.map(postedItem), status, 'No activity'),
];
