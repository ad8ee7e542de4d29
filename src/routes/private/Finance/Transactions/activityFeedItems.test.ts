/*
 * Checks which items the activity feed builds and what a transaction row says. The cases share a
 * few base objects and go through `feed`, which fills in whatever a case leaves out. Besides
 * titles, amounts and kinds, the tests cover the date in the member's time zone and the row that
 * stands in for missing transactions.
 */
import {afterEach, describe, expect, test} from 'vitest';
import type {Cents} from '@/core/common/money';
import type {FinanceAuthorization, FinanceTransaction} from '@/stores/financeRecords';
import {activityFeedItems} from './activityFeedItems';

const charge = {id: '1', amount: 1999 as Cents, currency: '$', createdAt: '2024-03-05T15:07:00Z'};
const card = {digitalWallet: '', paymentMethod: 'STORED', cardLast4Digits: '4821'};
const merchant = {name: 'Pixel Tools', type: '5734', location: 'Austin', category: 'Software'};
const authorization: FinanceAuthorization = {...charge, ...card, merchant};
const posted = {...charge, balance: 0 as Cents, summary: 'Sato deposit'};
const transfer: FinanceTransaction = {...posted, type: 'receivedAchTransaction', direction: 'Credit'};
const counterparty = {name: 'Nora Whitaker', accountNumber: '1', accountType: 'Checking', routingNumber: '2'};

/**
 * `lists` is spread last and so overrides the defaults: no records and a finished load.
 */
const feed = (lists: Partial<Parameters<typeof activityFeedItems>[0]>) =>
  activityFeedItems({authorizations: [], transactions: [], status: 'ready', ...lists});

describe('a row of the transactions', () => {
  // Taken together, the cases pin the order of titles: a pending charge falls back from shop name
  // to category to 'Authorization', and a transfer from counterparty to summary to the label of
  // its type.
  test.each<[string, Parameters<typeof feed>[0], object]>([
    [
      'a pending charge',
      {authorizations: [authorization]},
      {title: 'Pixel Tools | Software', amount: '–$19.99', date: 'Mar 5, 2024', kind: 'pending'},
    ],
    [
      'a charge by a shop without a name',
      {authorizations: [{...authorization, merchant: {...merchant, name: null as never}}]},
      {title: 'Software'},
    ],
    [
      'a purchase',
      {transactions: [{...posted, ...card, merchant, type: 'purchaseTransaction', direction: 'Debit'}]},
      {title: 'Pixel Tools', amount: '–$19.99', kind: 'expense'},
    ],
    [
      'an incoming transfer',
      {transactions: [{...transfer, counterparty, amount: 1e8 as Cents}]},
      {title: 'Nora Whitaker', amount: '$1,000,000.00', kind: 'income'},
    ],
    [
      'an incoming transfer without a name',
      {transactions: [{...transfer, counterparty: {...counterparty, name: ''}}]},
      {title: 'Sato deposit'},
    ],
    [
      'a charge without date or merchant',
      {authorizations: [{...authorization, createdAt: null, merchant: null} as unknown as FinanceAuthorization]},
      {title: 'Authorization', date: ''},
    ],
    [
      'a purchase without merchant',
      {transactions: [{...posted, ...card, merchant: null, type: 'purchaseTransaction', direction: 'Debit'}]},
      {title: 'Purchase'},
    ],
    ['an incoming transfer without a summary', {transactions: [{...transfer, summary: ''}]}, {title: 'Received ACH'}],
  ])('shows %s', (_, lists, row) => {
    // Headings and state rows are dropped first. `toMatchObject` needs lists of the same length,
    // so exactly one transaction row may remain, though only its named fields are compared.
    expect(feed(lists).filter(({type}) => type === 'transaction')).toMatchObject([row]);
  });

  const zone = process.env.TZ;
  afterEach(() => {
    process.env.TZ = zone;
  });
  test("shows the date in the member's time zone", () => {
    process.env.TZ = 'America/Los_Angeles';
    // 04:30 on 6 March in UTC is 20:30 on 5 March in Los Angeles, eight hours behind, so a date
    // taken in UTC would fail.
    const evening = {...authorization, createdAt: '2024-03-06T04:30:00Z'};
    // Item 0 is the heading, so the row is item 1.
    expect(feed({authorizations: [evening]})[1]).toMatchObject({date: 'Mar 5, 2024'});
  });
});

test('an empty list only says "No activity" after it was loaded successfully', () => {
  // The pending record stays in its section in all three states, and only the last item, in the
  // section without transactions, changes with the status.
  const types = (status: 'ready' | 'loading' | 'failed') =>
    feed({authorizations: [authorization], status}).map(({type}) => type);
  expect(types('ready')).toEqual(['section', 'transaction', 'section', 'empty']);
  expect(types('loading')).toEqual(['section', 'transaction', 'section', 'loading']);
  expect(types('failed')).toEqual(['section', 'transaction', 'section', 'failed']);
});
