/*
 * Draws the block where a client pays, in one of three states. `paymentsFor` supplies the payments
 * and `receiptFor` decides whether a receipt takes the place of the form. With a receipt,
 * `afterPaying` shows it together with what comes next; with nothing due, a short notice appears;
 * otherwise the client sees the sum, tips and payment methods. What the client picks goes to
 * `form.enter` under the block's id and comes back through `payEntry` when the block is drawn
 * again, so no state is kept here.
 */
import type {Item} from '../../../records/items';
import {money} from '../../../records/money';
import type {Block} from '../../../records/smartFiles';
import type {Report, View} from '../../protocol';
import {element} from './element';
import {icon} from './icons';
import {type PayEntry, type Payment, payEntry, paymentsFor, receiptFor, settingsOf} from './payments';
import type {Form, RenderContext} from './RenderContext';
import {receipt} from './receipt';
import {row} from './row';
import {paymentRow, statusOf} from './schedule';

type Tax = {label: string; type: string; value: number | null; active: boolean};
type Summary = {
  sub_total: number;
  discount: number | null;
  discount_type: string | null;
  discount_absolute: number;
  total_tax: number;
  grand_total: number;
  tax_1: Tax;
  tax_2: Tax;
  tax_3: Tax;
};

/**
 * Gives ", 20%" for a relative value of 20 and nothing for other types, whose value isn't a
 * percentage.
 */
const inPercent = (type: string | null, value: number | null) => (type === 'relative' ? `, ${value}%` : '');

/**
 * Takes the items and the calculated sums of the first services block. Without a report for it
 * there are no lines at all, but a report that exists must contain the invoice summary with all
 * three taxes.
 */
function invoiceLines(view: View, currency: string) {
  const services = view.blocks.find(({type}) => type === 'services_block');
  const report = services && view.reports[services.block_id];
  if (!report) return [];
  const summary = (report.invoice_summary_block as Report).invoice_summary as Summary;
  const items = (services.content?.items ?? []) as Item[];
  const taxes = [summary.tax_1, summary.tax_2, summary.tax_3].filter(({active}) => active);
  // The summary has one sum for all taxes, so they share a row. A relative "VAT" of 20 and a fixed
  // tax without a label become "VAT, 20% and Tax".
  const names = taxes.map(({label, type, value}) => `${label || 'Tax'}${inPercent(type, value)}`).join(' and ');
  return [
    ...items.map(({name, price}) => row(name, money(price, currency))),
    summary.discount_absolute > 0 &&
      row(
        `Discount${inPercent(summary.discount_type, summary.discount)}`,
        `−${money(summary.discount_absolute, currency)}`,
        'quiet',
      ),
    summary.total_tax > 0 && row(names, money(summary.total_tax, currency), 'quiet'),
    row('Total', money(summary.grand_total, currency), 'total'),
  ];
}

/**
 * In percent of the payment. 0 is shown as "None" and is what `payEntry` starts with.
 */
const TIPS = [0, 10, 15, 20];

/** For example "due Mar 05, 2027 OVERDUE", or "Project date (TBD)" if the date isn't known yet. */
export function dueInWords(payment: Payment) {
  // The result is spread into an element's children. A date that ends in "TBD" or "TBD)" is a
  // phrase and not a day, so "due" isn't put before it. The status is left out for "due today",
  // where it would say the same again.
  const {paymentStatus, dueDate} = payment;
  if (paymentStatus === 'DUE TODAY') return ['due today'];
  return [/TBD\)?$/.test(dueDate) ? dueDate : `due ${dueDate}`, statusOf(payment)];
}

/** The invoice, if this block is for its payments, and a list of payments. */
const around = (block: Block, view: View, title: string, listed: Payment[], currency: string) => [
  block.type === 'charge_container_block' &&
    !block.children.length &&
    element('div', {className: 'lines'}, ...invoiceLines(view, currency)),
  listed.length > 0 && element('h2', {}, title),
  listed.length > 0 && element('div', {className: 'lines small'}, ...listed.map(one => paymentRow(one, currency))),
];

/**
 * A payment can be due here too, because `receiptFor` prefers the receipt while that payment isn't
 * pressing or the latest one was just made. Payments of 0 count as paid. With one payment PAID,
 * another PENDING and none due, the text is "Nothing else is due.", as the pending one isn't paid
 * yet.
 */
function afterPaying(latest: Payment, block: Block, form: Form, view: View) {
  const {all, due, currency} = paymentsFor(view, block);
  const isAllPaid = all.every(({paymentStatus, amount}) => paymentStatus === 'PAID' || amount === 0);
  // `receiptFor` compares this id with the payment that is due and then gives no receipt, which
  // brings up the form. An id and not a flag is stored, so it no longer matches once another
  // payment is due.
  const payEarly = () => form.enter(block.block_id, {...payEntry(view, block, form), early: due?.blockId});
  return element(
    'div',
    {className: 'pay'},
    receipt(latest, currency),
    due
      ? element(
          'div',
          {className: 'next'},
          element('strong', {}, `Next: ${money(due.amount, currency)}, `, ...dueInWords(due)),
          !view.expired && element('button', {className: 'second', onclick: payEarly}, 'Pay now'),
        )
      : element('p', {className: 'next'}, isAllPaid ? 'You’re all paid up. Thank you!' : 'Nothing else is due.'),
    ...around(block, view, 'All payments', all.length > 1 ? all : [], currency),
  );
}

type Choice = (isChosen: boolean, onclick: () => void, ...children: Parameters<typeof element>[2][]) => HTMLElement;

export const payForm =
  (choice: Choice) =>
  (block: Block, form: Form, {view}: RenderContext) => {
    const {all, due, currency} = paymentsFor(view, block);
    // The receipt has to be checked before `due`, since both can exist at once.
    const latest = receiptFor(view, block, form);
    if (latest) return afterPaying(latest, block, form, view);
    if (!due) {
      // Payments that are still open, such as canceled ones or those of 0, aren't listed as
      // earlier payments.
      const made = all.filter(({isEditable}) => !isEditable);
      return element(
        'div',
        {className: 'pay'},
        element('div', {className: 'panel'}, icon('check'), element('strong', {}, 'Nothing is due right now.')),
        ...(made.length ? around(block, view, 'Earlier payments', made, currency) : []),
      );
    }
    const entry = payEntry(view, block, form);
    // The whole entry is passed on, not just the change. Choosing a tip of 15 therefore keeps the
    // method and the `early` id, without which the receipt could come back in place of the form.
    const set = (change: Partial<PayEntry>) => form.enter(block.block_id, {...entry, ...change});
    const {methods, allow_gratuity} = settingsOf(view, block);
    // An expired file still shows the sum and the other payments, but neither tips nor methods.
    const isPayable = !view.expired;
    const takesTips = isPayable && allow_gratuity;
    // Comparing by identity works because `paymentsFor` picks `due` from the same objects that are
    // in `all`.
    const others = all.filter(one => one !== due);
    return element(
      'div',
      {className: 'pay'},
      element('p', {className: 'quiet'}, `Payment ${due.paymentIndex} of ${all.length}, `, ...dueInWords(due)),
      element('p', {className: 'sum'}, money(due.amount, currency)),
      ...around(block, view, 'Other payments', others, currency),
      takesTips && element('h2', {}, 'Add a tip'),
      takesTips &&
        element(
          'div',
          {className: 'tips'},
          ...TIPS.map(tip =>
            element(
              'button',
              {
                className: entry.tip === tip ? 'time chosen' : 'time',
                ariaPressed: String(entry.tip === tip),
                onclick: () => set({tip}),
              },
              tip ? `${tip}%` : 'None',
            ),
          ),
        ),
      isPayable && element('h2', {}, 'Pay with'),
      isPayable &&
        element(
          'div',
          {className: 'choices'},
          ...methods.map(({method, name, hint, sign}) =>
            choice(
              entry.method === method,
              () => set({method}),
              icon(sign),
              element('span', {className: 'about method'}, element('strong', {}, name), element('small', {}, hint)),
            ),
          ),
        ),
    );
  };
