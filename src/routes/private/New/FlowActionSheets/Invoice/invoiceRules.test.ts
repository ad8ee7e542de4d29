/*
 * Checks the pure rules behind the invoice sheets: which place a tax is saved in, how a rate is
 * written, which payment methods are selected or disabled, and what the deletion question says.
 * The cases run on small hand-made blocks and pages, without a web page or rendered sheets. Only
 * the pending changes are shared state between tests.
 */
import {expect, test} from 'vitest';
import type {ReportedPage} from '@/bridge/PageReports';
import {addPendingChange, clearPendingChanges} from '@/bridge/pendingChanges';
import {deletionText} from './deletionText';
import {paymentMethods} from './Payment/paymentMethods';
import {placeOf, rateOf} from './Taxes/taxPlaces';

/**
 * Takes one flag for each of the three places, in order. With fewer flags, the remaining places
 * would be undefined.
 */
const summary = (...active: boolean[]) => {
  const [tax_1, tax_2, tax_3] = active.map((isActive, index) => ({tax_id: `tax_${index + 1}`, active: isActive}));
  return {block_id: 'b', type: 'invoice_summary_block', invoice_summary: {sub_total: 1, tax_1, tax_2, tax_3}};
};

// With all places active, `findIndex` returns -1 and `Math.max(-1, 0)` gives 0, hence `tax_1`. In
// the last row the id wins, although `tax_1` is free.
test.each([
  {active: [true, false, false], taxId: undefined, key: 'tax_2'},
  {active: [true, true, true], taxId: undefined, key: 'tax_1'},
  {active: [false, true, true], taxId: 'tax_3', key: 'tax_3'},
])('with the active taxes $active, the tax $taxId is saved in $key', ({active, taxId, key}) => {
  expect(placeOf(summary(...active), taxId).key).toBe(key);
});

test('a second new tax does not replace the first one while the web page has not confirmed it yet', () => {
  const reported = summary(false, false, false);
  addPendingChange(reported, {'invoice_summary.tax_1.active': true, 'invoice_summary.tax_1.label': 'Sales tax'});
  // The reported block still has `tax_1` inactive. Only the pending change occupies it, which
  // makes `tax_2` the first free place.
  expect(placeOf(reported).key).toBe('tax_2');
  expect(placeOf(reported, 'tax_1').tax).toMatchObject({tax_id: 'tax_1', label: 'Sales tax'});
  // The pending changes are held outside this test and would otherwise remain for the tests after
  // it.
  clearPendingChanges();
});

// A null value counts as 0 but keeps its percent sign, while a tax without a type is shown as a
// bare number.
test.each([
  {tax: {type: 'relative', value: 7.5}, rate: '7.5%'},
  {tax: {type: 'absolute', value: 5}, rate: '$5'},
  {tax: {type: 'relative', value: null}, rate: '0%'},
  {tax: {}, rate: '0'},
])('a tax rate is shown as $rate', ({tax, rate}) => {
  expect(rateOf({tax_id: 'tax_1', ...tax})).toBe(rate);
});

/**
 * Both flags are needed to disable methods: the row with `isRecurring` alone expects none
 * disabled.
 */
const soon = {isRecurring: true, isRecurringUnderMinimumDays: true};
const CARD = 'Credit card only';
const BOTH = 'Credit card & bank transfer';

test.each([
  {charge: {payment_method_types: ['credit_card']}, selected: CARD, disabled: 0},
  {charge: {payment_method_types: ['bank_account', 'credit_card']}, selected: BOTH, disabled: 0},
  {charge: {}, selected: BOTH, disabled: 0},
  {charge: {isRecurring: true}, selected: BOTH, disabled: 0},
  {charge: {payment_method_types: ['credit_card'], ...soon}, selected: CARD, disabled: 2},
])('the payment method is "$selected", and $disabled methods are disabled', ({charge, selected, disabled}) => {
  const methods = paymentMethods(charge);
  expect(methods.filter(({isSelected}) => isSelected).map(({text}) => text)).toEqual([selected]);
  expect(methods.filter(({isDisabled}) => isDisabled)).toHaveLength(disabled);
  // The second method stays enabled in every row, even when two others are disabled.
  expect(methods[1].isDisabled).toBe(false);
});

const page = (title: string, flags: object): ReportedPage => ({
  page_id: title,
  title,
  order: 1,
  root_block_id: '',
  ...flags,
});
const invoicePage = page('What it costs', {isInvoiceContainerBlock: true});
const payPage = page('Payment', {isPayContainerBlock: true});
const scheduler = page('Times', {
  isScheduleContainerBlock: true,
  isSchedulePageIsDefault: true,
  isSchedulePageIsRequireToPay: true,
});

// `names` is only a fragment of the text. The third row has no payment page, so the title is
// replaced by "a". The last row has a scheduler that requires payment, so no page is named.
test.each([
  {type: 'invoice_container_block', pages: [invoicePage, payPage], names: 'payment block on “Payment” page'},
  {type: 'charge_container_block', pages: [invoicePage, payPage], names: 'invoice on “What it costs” page'},
  {type: 'invoice_container_block', pages: [invoicePage], names: 'payment block on a page'},
  {type: 'charge_container_block', pages: [payPage, scheduler], names: 'scheduled immediately (without payment)'},
])('before a $type is deleted, the member reads what else is deleted: $names', ({type, pages, names}) => {
  expect(deletionText(type, pages)).toContain(names);
});
