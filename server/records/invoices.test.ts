/*
 * Checks the money side of invoices to the cent. The first table builds a revision from items, a
 * summary and payment rules, recalculates it, and compares totals, payments and a tip. The second
 * looks at the fees of single payments. The third starts from payments already made and checks how
 * much of their refunds is set against an overpaid total.
 */
import {expect, test} from 'vitest';
import {tipOf} from '../page/browser/render/payments';
import {
  addsUp,
  type InvoiceSummary,
  invoiceTotals,
  noteReturned,
  type PaymentRule,
  recalculateInvoice,
  scheduleOf,
  type Tax,
} from './invoices';
import {type Item, newItem} from './items';
import {newPayment} from './payments';
import {type BlockDraft, invoicePage, makeRevision} from './smartFilePages';
import {paymentsOf} from './smartFiles';

/**
 * Items are taxable by default, but once a row gives `taxes`, `isTaxed` goes by those alone.
 */
const sold = (price_per_unit: number, given: Partial<Item> = {}) =>
  newItem({name: `For ${price_per_unit}`, price_per_unit, taxable: true, ...given});
/**
 * `active` has to be true, because the totals skip inactive taxes.
 */
const percent = (value: number): Tax => ({label: 'Tax', type: 'relative', value, active: true});

const share = (percentage: number): PaymentRule => ({amount_calc_type: 'percentage', percentage});
const fixed = (fixed_amount: number): PaymentRule => ({amount_calc_type: 'fixed', fixed_amount});
const equal: PaymentRule = {amount_calc_type: 'divide_equally'};

type Row = {
  case: string;
  items: Item[];
  summary: Partial<InvoiceSummary>;
  sums: [discount: number, taxes: number, total: number];
  rules: PaymentRule[];
  payments: number[];
  /** A tip of 15 % on the first payment. */
  tip: number;
};

/**
 * Several rows leave cents over. 1967.11 in three equal parts is 655.70 each, and the last part
 * takes the remaining cent. Two halves of 1163.57 both round up to 581.79, one cent too much, so
 * the last percentage drops to 581.78.
 */
const rows: Row[] = [
  {
    case: 'a tax of 154.105',
    items: [sold(1813)],
    summary: {tax_1: percent(8.5)},
    sums: [0, 154.11, 1967.11],
    rules: [equal, equal, equal],
    payments: [655.7, 655.7, 655.71],
    tip: 98.36, // 98.355
  },
  {
    case: 'a discount, then a tax of 68.445',
    items: [sold(1216.8)],
    summary: {discount: 10, discount_type: 'relative', tax_1: percent(6.25)},
    sums: [121.68, 68.45, 1163.57],
    rules: [share(50), share(50)],
    payments: [581.79, 581.78],
    tip: 87.27,
  },
  {
    case: 'two taxes, of 4.145 and 2.0725',
    items: [sold(82.9)],
    summary: {tax_1: percent(5), tax_2: percent(2.5)},
    sums: [0, 6.22, 89.12],
    rules: [equal],
    payments: [89.12],
    tip: 13.37,
  },
  {
    case: 'dollars off, and taxes on a part of the items',
    items: [sold(1000, {taxes: {tax_1: true, tax_2: true}}), sold(200, {taxes: {tax_1: false, tax_2: true}})],
    summary: {discount: 120, discount_type: 'absolute', tax_1: percent(8.5), tax_2: percent(1.25)},
    sums: [120, 90, 1170], // 8.5 % of 900, 1.25 % of 1080
    rules: [fixed(500), equal, equal],
    payments: [500, 335, 335],
    tip: 75,
  },
  {
    case: 'several packages, and a tax in dollars',
    items: [sold(33.35, {quantity: 3, children: [sold(0.1), sold(1.15, {quantity: 2})]})],
    summary: {tax_1: {...percent(7.5), type: 'absolute'}},
    sums: [0, 7.5, 114.75], // 3 × (33.35 + 0.10 + 2.30)
    rules: [share(33.33), share(33.33), share(33.34)],
    payments: [38.25, 38.25, 38.25],
    tip: 5.74, // 5.7375
  },
];

test.each(rows)('an invoice is exact to the cent with $case', ({items, summary, sums, rules, payments, tip}) => {
  // The blocks carry just their rules. The amounts come from the recalculation, in the order of
  // these children.
  const schedule: BlockDraft = {
    type: 'payment_schedule_block',
    children: rules.map(content => ({type: 'payment_block', content})),
  };
  const revision = makeRevision([
    {
      title: 'Invoice',
      pieces: [
        {type: 'services_block', content: {items}},
        {type: 'invoice_summary_block', content: {invoice_summary: summary}},
        schedule,
      ],
    },
  ]);
  // Without this step the payments wouldn't have their amounts yet. The dates can be null because
  // no due date is compared.
  recalculateInvoice(revision, {sentOn: null, projectDay: null});

  const {discount_absolute, total_tax, grand_total} = invoiceTotals(revision);
  expect([discount_absolute, total_tax, grand_total]).toEqual(sums);
  expect(paymentsOf(revision).map(({amount}) => amount)).toEqual(payments);
  expect(tipOf({method: 'card', tip: 15}, payments[0])).toBe(tip);
});

// The tip of 10 raises the card fee from 3.15 to 3.44, so the fee is taken on the tip too. That
// row names no payment method and still gets the card fee.
test.each([
  {case: 'by card', amount: 100, given: {payment_method_type: 'credit_card'}, fee: 3.15},
  {case: 'by card, with a tip', amount: 100, given: {tip_paid: 10}, fee: 3.44},
  {case: 'by bank transfer', amount: 100, given: {payment_method_type: 'bank_account'}, fee: 1.5},
  {case: 'in cash', amount: 100, given: {is_manual: true}, fee: 0},
  {case: 'without an amount', amount: 0, given: {}, fee: 0},
])('a payment $case has a fee of $fee', ({amount, given, fee}) => {
  const {grand_total, ...sums} = newPayment({amount, due_date: null, ...given});
  // The transfer is compared with the payment's own `grand_total`, so this checks that fee and
  // transfer add up to it, whatever it is.
  expect(sums).toMatchObject({qn_transaction_fee_amount: fee, qn_vendor_transfer_amount: grand_total - fee});
});

// In the first row 300 was paid for 200, so 100 is overpaid. The refund of 70 is noted in full,
// then 30 of the next 50; the other 20 counts as a discount. In the third row 50.10 is overpaid
// but 20.05 refunded, so the sums stay uneven.
test.each([
  {
    case: 'of several payments',
    total: 200,
    paid: [100, 100, 100],
    refunds: [0, 70, 50],
    noted: [0, 70, 30],
    isEven: true,
  },
  {case: 'of a tip', total: 150, paid: [100, 100], refunds: [110, 0], noted: [50, 0], isEven: true},
  {case: 'in part', total: 100, paid: [100, 50.1], refunds: [0, 20.05], noted: [0, 20.05], isEven: false},
  {case: 'as a discount', total: 200, paid: [100, 100], refunds: [30, 0], noted: [0, 0], isEven: true},
])('an amount that was paid above the total is refunded $case', ({total, paid, refunds, noted, isEven}) => {
  const payments = paid.map((amount, index) => {
    const refund_data = {is_refunded: true, is_pending: false, refunded_amount: refunds[index]};
    // A refund of 0 adds no `refund_data`, as for a payment that was never refunded.
    return newPayment({amount, due_date: null, is_paid: true, tip_paid: 10, ...(refunds[index] && {refund_data})});
  });
  const revision = makeRevision([invoicePage([sold(total)], payments)]);
  // `overpaid_amount` adds up over calls, so the second call proves that a noted refund isn't
  // counted twice.
  for (const _ of ['once', 'no more']) noteReturned(revision);
  expect(paymentsOf(revision).map(({refund_data}) => refund_data?.overpaid_amount ?? 0)).toEqual(noted);
  expect(addsUp(scheduleOf(revision), total)).toBe(isEven);
});
