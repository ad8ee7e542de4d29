import type {Cents} from '@/core/common/money';

/** Amounts have no sign, times are texts with date and time. */
interface Charge {
  id: string;
  amount: Cents;
  currency: string;
  createdAt: string;
  /** The project that the member has connected it with. */
  project?: {workspaceId?: string; id: string; name: string};
}

/** How a card was used. */
interface CardUse {
  merchant: {name: string; type: string; location: string; category?: string};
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

interface BankTransfer {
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
