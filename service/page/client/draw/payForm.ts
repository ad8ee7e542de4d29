/*
 * Draws the form with which a client pays, and works out what is due. `paymentsFor` finds the
 * payments and the one that is next, `chargeOf` the ways to pay that are allowed, and `payEntry`
 * what the client has chosen so far. A choice is not kept here: it goes through `form.enter` into
 * the entries under the id of the block, and the form is drawn again from there.
 */
import type {Item} from '../../../records/items';
import {money} from '../../../records/money';
import type {Block} from '../../../records/smartFiles';
import type {Report, View} from '../../protocol';
import type {Drawing, Form} from './Drawing';
import {element} from './element';
import {icon} from './icons';

type Due = {
  blockId: string;
  paymentIndex: number;
  paymentStatus: string;
  amount: number;
  dueDate: string;
  isEditable: boolean;
};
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

const SCHEDULES = ['payment_schedule_block', 'recurring_schedule_block'];

/** Where clients pay: on a page of its own or, in files without one, below the invoice. */
export const isPaidHere = ({blocks}: View, {type}: Block) =>
  type === 'charge_container_block' ||
  (SCHEDULES.includes(type) && !blocks.some(one => one.type === 'charge_container_block' && !one.children.length));

/** The payments that are made on this page: its own one, or those of the invoice. */
export function paymentsFor({blocks, reports}: View, charge: Block) {
  // A charge block with children has payments of its own; any other takes those of the first
  // schedule in the file. Where neither a schedule nor a report is found, the list is empty and
  // nothing is due.
  const holder = charge.children.length ? charge : blocks.find(({type}) => SCHEDULES.includes(type));
  const {paymentBlocks = [], currency = 'USD'} = (holder && reports[holder.block_id]) ?? {};
  const all = paymentBlocks as Due[];
  // The first editable payment is the one due, so the order of the list matters. If the first of
  // three is no longer editable, the second is due and the third comes later.
  return {all, due: all.find(({isEditable}) => isEditable), currency: String(currency)};
}

const line = (name: string, sum: string, className = '') =>
  element(
    'div',
    {className: `row ${className}`},
    element('span', {}, name),
    element('span', {className: 'money'}, sum),
  );

const inPercent = (type: string | null, value: number | null) => (type === 'relative' ? `, ${value}%` : '');

/** How the sum comes about. */
function invoiceLines(view: View, currency: string) {
  // The sums are read from the summary in the report and not added up here. Without a services
  // block or its report there are no lines at all, not even a total.
  const services = view.blocks.find(({type}) => type === 'services_block');
  const report = services && view.reports[services.block_id];
  if (!report) return [];
  const summary = (report.invoice_summary_block as Report).invoice_summary as Summary;
  const items = (services.content?.items ?? []) as Item[];
  const taxes = [summary.tax_1, summary.tax_2, summary.tax_3].filter(({active}) => active);
  // All active taxes share one line and one sum. A relative tax "VAT" of 20 and a nameless one of
  // 5 read "VAT, 20% and Tax, 5%"; a tax that is not relative shows its name only.
  const names = taxes.map(({label, type, value}) => `${label || 'Tax'}${inPercent(type, value)}`).join(' and ');
  return [
    ...items.map(({name, price}) => line(name, money(price, currency))),
    summary.discount_absolute > 0 &&
      line(
        `Discount${inPercent(summary.discount_type, summary.discount)}`,
        `−${money(summary.discount_absolute, currency)}`,
        'quiet',
      ),
    summary.total_tax > 0 && line(names, money(summary.total_tax, currency), 'quiet'),
    line('Total', money(summary.grand_total, currency), 'total'),
  ];
}

/**
 * `type` decides whether a way is offered, `method` is what gets chosen. Two ways share the type
 * "credit_card", so the chosen one can only be told by its `method`.
 */
const METHODS = [
  {method: 'card', type: 'credit_card', name: 'Card', hint: 'At once', sign: 'payments'},
  {method: 'bank_transfer', type: 'bank_account', name: 'Bank transfer', hint: '3 to 5 days', sign: 'bank'},
  {method: 'declined_card', type: 'credit_card', name: 'Declined card', hint: 'For trying out', sign: 'warning'},
] as const;

const TIPS = [0, 10, 15, 20];

/** What is entered under the pay block: how, and with how much on top. */
type PayEntry = {method: string; tip: number};

/**
 * The defaults come first and the entry over them, so a client who has touched nothing pays by
 * card without a tip, and one who chose only a tip still has a method.
 */
export const payEntry = ({block_id}: Block, {entries}: Pick<Form, 'entries'>) => ({
  method: 'card',
  tip: 0,
  ...(entries[block_id] as Partial<PayEntry>),
});

/**
 * The tip is in percent, and dividing by 100 only after rounding leaves two decimals: 15 on 33.33
 * gives 499.95, rounded to 500, so 5.
 */
export const tipOf = ({tip}: PayEntry, amount: number) => Math.round(amount * tip) / 100;

const METHODS_OF_OLD = {payment_method_types: ['credit_card', 'bank_account'], allow_gratuity: false};

function chargeOf({blocks, reports}: View, {block_id}: Block) {
  const invoice = blocks.find(({type}) => type === 'invoice_container_block');
  // The block's own settings go first, then those of the invoice, then the fixed ones above, which
  // allow both types and no tip.
  const charge = reports[block_id].chargeBlock ?? (invoice && reports[invoice.block_id].chargeBlock);
  return (charge ?? METHODS_OF_OLD) as typeof METHODS_OF_OLD;
}

const dueDay = ({paymentStatus, dueDate}: Due) => (paymentStatus === 'DUE TODAY' ? 'today' : dueDate);

type Choice = (isChosen: boolean, onclick: () => void, ...children: Parameters<typeof element>[2][]) => HTMLElement;

/** The sum due first, then how it comes about, then the ways to pay. */
export const payForm =
  (choice: Choice) =>
  (block: Block, form: Form, {view}: Drawing) => {
    const {all, due, currency} = paymentsFor(view, block);
    // Payments of which none is editable count as paid; an empty list means that there is nothing
    // to pay yet.
    if (!due) {
      const words = all.length ? 'Everything is paid. Thank you!' : 'There is nothing to pay yet.';
      return element('div', {className: 'panel'}, icon('check'), element('strong', {}, words));
    }
    const entry = payEntry(block, form);
    // `enter` replaces the whole entry, so the other choice has to be passed along, or picking a
    // tip would lose the method.
    const set = (change: Partial<PayEntry>) => form.enter(block.block_id, {...entry, ...change});
    const {payment_method_types: types, allow_gratuity} = chargeOf(view, block);
    // `due` is an element of the same list, so comparing the objects is enough to leave it out,
    // even if another payment has the same date and amount.
    const later = all.filter(one => one.isEditable && one !== due);
    return element(
      'div',
      {className: 'pay'},
      element('p', {className: 'quiet'}, `Payment ${due.paymentIndex} of ${all.length}, due ${dueDay(due)}`),
      element('p', {className: 'sum'}, money(due.amount, currency)),
      block.type === 'charge_container_block' && element('div', {className: 'lines'}, ...invoiceLines(view, currency)),
      later.length > 0 &&
        element(
          'div',
          {className: 'lines small'},
          ...later.map(one => line(one.dueDate, money(one.amount, currency), 'quiet')),
        ),
      allow_gratuity && element('h2', {}, 'Add a tip'),
      allow_gratuity &&
        element(
          'div',
          {className: 'tips'},
          ...TIPS.map(tip =>
            element(
              'button',
              {className: entry.tip === tip ? 'time chosen' : 'time', onclick: () => set({tip})},
              tip ? `${tip}%` : 'None',
            ),
          ),
        ),
      element('h2', {}, 'Pay with'),
      element(
        'div',
        {className: 'choices'},
        ...METHODS.filter(({type}) => types.includes(type)).map(({method, name, hint, sign}) =>
          choice(
            entry.method === method,
            () => set({method}),
            icon(sign),
            element('strong', {}, name),
            element('small', {}, hint),
          ),
        ),
      ),
    );
  };
