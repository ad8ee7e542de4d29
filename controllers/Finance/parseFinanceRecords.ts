/*
 * Converts authorizations and transactions from the shape of the GraphQL answers into the flat
 * records of the finance store. The nested `attributes` are lifted to the top level, a currency is
 * added, and a null project becomes undefined. Fields are copied by name, so anything else the
 * server sends is dropped.
 */
import type {
  BankTransfer,
  CardUse,
  FinanceAuthorization,
  FinanceTransaction,
  ProjectReference,
} from '@/stores/financeRecords';

type ServerProject = {project?: ProjectReference | null};

export type ServerAuthorization = {
  id: string;
  attributes: CardUse & Pick<FinanceAuthorization, 'amount' | 'createdAt'>;
} & ServerProject;

type Movement = Pick<FinanceTransaction, 'direction' | 'amount' | 'balance' | 'summary' | 'createdAt' | 'category'>;

export type ServerTransaction = {
  id: string;
  type: string;
  expectedCompletionDate?: string;
  /**
   * The completion date is left out because the server sends it beside `attributes`, not inside.
   */
  attributes: Movement & (CardUse | Omit<BankTransfer, 'expectedCompletionDate'>);
} & ServerProject;

/** The bank's records have no currency. */
const CURRENCY = '$';

/**
 * The PurchaseTransaction fragment in ALL_TRANSACTIONS_QUERY must select all of these. If one were
 * dropped there, card payments would be parsed as transfers and lose their merchant.
 */
const CARD_USE = ['merchant', 'digitalWallet', 'paymentMethod', 'cardLast4Digits'];

/** Card payments have all these fields, even if a value is null. Other transactions lack them. */
const isServerPurchaseTransaction = (attributes: object): attributes is Movement & CardUse =>
  CARD_USE.every(key => key in attributes);

export function parseServerAuthorization({id, attributes, project}: ServerAuthorization): FinanceAuthorization {
  const {amount, cardLast4Digits, createdAt, digitalWallet, merchant, paymentMethod} = attributes;
  return {
    id,
    amount,
    currency: CURRENCY,
    cardLast4Digits,
    createdAt,
    digitalWallet,
    merchant,
    paymentMethod,
    project: project ?? undefined,
  };
}

export function parseServerTransaction(sent: ServerTransaction): FinanceTransaction {
  const {id, type, expectedCompletionDate, attributes, project} = sent;
  const {direction, amount, balance, summary, createdAt, category} = attributes;
  const movement = {id, type, direction, amount, currency: CURRENCY, balance, summary, createdAt, category};
  const shared = {...movement, project: project ?? undefined};
  if (isServerPurchaseTransaction(attributes)) {
    const {merchant, digitalWallet, paymentMethod, cardLast4Digits} = attributes;
    return {...shared, merchant, digitalWallet, paymentMethod, cardLast4Digits};
  }
  // Everything that is not a card payment ends here, not just transfers. For a fee, for example,
  // the query selects no transfer fields, so these four are undefined in the result.
  const {traceNumber, description, counterparty} = attributes;
  return {...shared, expectedCompletionDate, traceNumber, description, counterparty};
}
