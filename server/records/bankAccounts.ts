import {type Entry, kind} from '../storage/kind';
import {cookieSessions} from './cookieSessions';

/** A member's account at the bank. All of its amounts are whole cents without a sign. */
export type BankAccount = Entry & {
  user_id: string;
  account_id: string;
  available: number;
  cards: {id: string; type: string; last4Digits: string; status: string}[];
};

/** A card payment that is still pending, or something that the bank has posted. */
export type BankEntry = Entry & {
  account_id: string;
  is_pending: boolean;
  /** The project that the member has connected it with, by its event. */
  event_id: string | null;
  created_at: string;
  type: string;
  expected_completion_date?: string;
  /** In the words of the bank's own interface. */
  attributes: {amount: number; [name: string]: unknown};
};

export const bankAccounts = kind<BankAccount>('bank_account', 'user_id');
export const bankEntries = kind<BankEntry>('bank_entry', ['account_id', 'is_pending', 'created_at']);

/** The newest phone code that was asked for, by member. */
export const phoneVerifications = kind<Entry & {token_hash: string}>('phone_verification');

export const bankSessions = cookieSessions('bank_session', 'qn_bank');
