/*
 * Checks how a pending or posted finance record becomes the values of the details sheet. The
 * records are built by spreading small shared objects, and the cases then add or replace the
 * fields that matter to them. One test body runs for each case, comparing the main facts loosely
 * and the extra rows exactly.
 */
import {expect, test} from 'vitest';
import type {Cents} from '@/core/common/money';
import type {FinanceAuthorization} from '@/stores/financeRecords';
import {type FinanceRecord, transactionFacts} from './transactionFacts';

const charge = {id: '7', amount: 2500 as Cents, currency: '$', createdAt: '2024-03-05T15:07:00Z'};
/**
 * Has no `type` key, which is what makes it a pending charge.
 */
const authorization: FinanceAuthorization = {
  ...charge,
  merchant: {name: 'Coastline Rail', type: '4112', location: 'Portland', category: 'Travel'},
  digitalWallet: '',
  paymentMethod: 'CHIP_AND_PIN',
  cardLast4Digits: '4821',
};
/**
 * The category differs from the merchant's 'Travel', so the refunded purchase proves that a posted
 * record uses its own.
 */
const posted = {...charge, balance: 0 as Cents, summary: 'Deposit', category: 'Fees'};
const counterparty = {name: 'Nora', accountNumber: '123', accountType: 'Checking', routingNumber: '456'};
const transfer = {...posted, direction: 'Credit', expectedCompletionDate: '2024-03-07', counterparty};

test.each<[string, FinanceRecord, object, Record<string, string>]>([
  [
    'a pending charge',
    authorization,
    {
      isExpense: true,
      category: 'Travel',
      expenseDetails: {cardLast4Digits: '4821', merchant: 'Coastline Rail'},
    },
    {'Payment method': 'Chip and pin', Where: 'Portland', 'Transaction type': 'Authorization', 'Transaction ID': '7'},
  ],
  [
    'a refunded purchase',
    {...posted, ...authorization, type: 'purchaseTransaction', direction: 'Credit'},
    {isExpense: false, category: 'Fees', expenseDetails: {merchant: 'Coastline Rail'}},
    {'Payment method': 'Chip and pin', Where: 'Portland', 'Transaction type': 'Purchase', 'Transaction ID': '7'},
  ],
  [
    'a charge without a merchant',
    {...authorization, merchant: null},
    {category: undefined, expenseDetails: {merchant: undefined}},
    {'Payment method': 'Chip and pin', Where: '', 'Transaction type': 'Authorization', 'Transaction ID': '7'},
  ],
  [
    'a transfer by the member',
    {...transfer, type: 'originatedAchTransaction'},
    {isExpense: false, expenseDetails: undefined},
    {
      Reason: 'Nora',
      'Bank account number': '123',
      'Routing number': '456',
      'Expected arrival date': 'Mar 7, 2024',
      'Transaction type': 'Originated ACH',
      'Transaction ID': '7',
    },
  ],
  [
    'a transfer by someone else',
    {...transfer, type: 'receivedAchTransaction', currency: 'USD'},
    {currency: '$'},
    {Reason: 'Deposit', 'Transaction type': 'Received ACH', 'Transaction ID': '7'},
  ],
])('the details sheet shows %s', (_, item, facts, rows) => {
  const {additionalInfo, ...others} = transactionFacts(item);
  // Facts that a case doesn't name, such as the date, aren't checked.
  expect(others).toMatchObject(facts);
  // `Object.entries` keeps the order in which these titles are written, so the order of the rows
  // is checked as well.
  expect(additionalInfo).toEqual(Object.entries(rows).map(([title, text]) => ({title, text})));
});
