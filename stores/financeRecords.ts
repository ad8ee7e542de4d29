import type {Cents} from '@/core/common/money';

/** Without `workspaceId` the app can only show the project's name, not open it. */
export type ProjectReference = {workspaceId?: string; id: string; name: string};

/** Amounts are never negative. Times are texts with date and time. */
export interface Charge {
  id: string;
  amount: Cents;
  currency: string;
  createdAt: string;
  project?: ProjectReference;
}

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
