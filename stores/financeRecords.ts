import type {Cents} from '@/core/common/money';

/** A project that an expense belongs to. Without its workspace it can be named, not opened. */
export type ProjectReference = {workspaceId?: string; id: string; name: string};

/** Amounts have no sign, times are texts with date and time. */
export interface Charge {
  id: string;
  amount: Cents;
  currency: string;
  createdAt: string;
  /** The project that the member has connected it with. */
  project?: ProjectReference;
}

/** How a card was used. */
export interface CardUse {
  merchant: {name: string; type: string; location: string; category?: string} | null;
  digitalWallet: string;
  paymentMethod: string;
  cardLast4Digits: string;
}

/** A card payment that the bank has not posted yet. */
export type FinanceAuthorization = Charge & CardUse;

export type FinanceTransaction = Charge & {
  type: string;
  direction: string;
  balance: Cents;
  summary: string;
  category?: string;
} & (CardUse | BankTransfer);

export interface BankTransfer {
  expectedCompletionDate?: string;
  traceNumber?: string;
  description?: string;
  counterparty?: {name: string; accountNumber: string; accountType: string; routingNumber: string};
}

export interface DebitCard {
  id: string;
  type: string;
  last4Digits: string;
  status: string;
}
