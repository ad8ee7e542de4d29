import {type Entry, kind} from '../storage/kind';
import {cookieSessions} from './cookieSessions';

/** A member's bank account. All amounts are whole cents and never negative. */
export type BankAccount = Entry & {
  user_id: string;
  account_id: string;
  available: number;
  cards: {id: string; type: string; last4Digits: string; status: string}[];
};

/** A transaction of a bank account: a pending card payment, or an entry that the bank has posted. */
export type BankEntry = Entry & {
  account_id: string;
  is_pending: boolean;
  event_id: string | null;
  created_at: string;
  type: string;
  expected_completion_date?: string;
  /** The data of the transaction, with the names that the bank's API uses. */
  attributes: {amount: number; [name: string]: unknown};
};

export const bankAccounts = kind<BankAccount>('bank_account', 'user_id');
export const bankEntries = kind<BankEntry>('bank_entry', ['account_id', 'is_pending', 'created_at']);

/** The token for the latest code that a member had sent to their phone. The record's id is the member's id. */
export const phoneVerifications = kind<Entry & {token_hash: string}>('phone_verification');

export const bankSessions = cookieSessions('bank_session', 'qn_bank');
