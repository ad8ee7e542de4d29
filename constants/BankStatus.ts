/*
 * Defines the states of a company's bank set-up and turns unchecked input into one of them. The
 * parser searches the object's own values, so a state added there is accepted without further
 * changes.
 */
import type {ValueOf} from './ValueOf';

/**
 * _UNDEFINED is the text 'undefined', not the JavaScript value, so it is truthy and needs an
 * explicit comparison.
 */
export const BankStatus = {
  _UNDEFINED: 'undefined',
  _NO_BANK: 'no_bank',
  _NO_OWNER: 'no_owner',
  _EXISTS_BANK_OWNER_ISSUE: 'exists_bank_owner_issue',
  _EXISTS_BANK_ISSUE: 'exists_bank_issue',
  _EXISTS_OWNER_ISSUE: 'exists_owner_issue',
  _COMPLETED: 'completed',
} as const;

export type BankStatus = ValueOf<typeof BankStatus>;

/**
 * Compares strictly and never throws: 'no_bank' comes back unchanged, while null, a number or
 * 'NO_BANK' in capitals gives _UNDEFINED. An unknown state thus looks the same as a missing one.
 */
export const parseBankStatus = (status: unknown): BankStatus =>
  Object.values(BankStatus).find(known => known === status) ?? BankStatus._UNDEFINED;
