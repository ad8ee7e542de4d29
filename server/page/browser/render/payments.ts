import {sortBy} from 'es-toolkit';
import {amountOf} from '../../../records/pricing';
import type {Block} from '../../../records/smartFiles';
import type {View} from '../../protocol';
import type {Form} from './RenderContext';

export type Payment = {
  blockId: string;
  paymentIndex: number;
  paymentStatus: string;
  amount: number;
  gratuity: number;
  dueDate: string;
  /** `dueDate` as "2027-03-05", or null if it isn't known yet. */
  dueOn: string | null;
  dateCalcType: string;
  refundedAmount: number;
  methodType: string;
  paidAt: string | null;
  /** The day of `paidAt`, which is the same for clients and members. */
  paidOn: string | null;
  isJustPaid: boolean;
  isEditable: boolean;
};

const SCHEDULES = ['payment_schedule_block', 'recurring_schedule_block'];

/** A pay block contains its payments itself if they don't belong to an invoice. */
export const holdsPayments = ({type, children}: Block) =>
  SCHEDULES.includes(type) || (type === 'charge_container_block' && children.length > 0);

/** Whether clients pay in this block: in the pay block or, in files without one, below the invoice. */
export const isPaidHere = ({blocks}: View, {type}: Block) =>
  type === 'charge_container_block' ||
  (SCHEDULES.includes(type) && !blocks.some(one => one.type === 'charge_container_block' && !one.children.length));

/** The most urgent status is last. */
const PRESSING = ['DUE TODAY', 'FAILED', 'OVERDUE'];

/** Refunded payments don't count. */
const PAID_OR_ON_ITS_WAY = ['PAID', 'PENDING', 'PROCESSING'];

/** A payment whose fixed date isn't chosen yet depends on nothing, so it comes first. Others without one come last. */
const dayToSortBy = ({dueOn, dateCalcType}: Payment) => dueOn ?? (dateCalcType === 'fixed' ? '' : '9999');

/** The block's own payments or, if it has none, those of the invoice. */
export function paymentsFor({blocks, reports}: View, charge: Block) {
  const holder = charge.children.length ? charge : blocks.find(({type}) => SCHEDULES.includes(type));
  const {paymentBlocks = [], currency = 'USD', isPlanAhead} = (holder && reports[holder.block_id]) ?? {};
  const all = paymentBlocks as Payment[];
  const open = all.filter(
    ({isEditable, paymentStatus, amount}) => isEditable && !isPlanAhead && paymentStatus !== 'CANCELED' && amount !== 0,
  );
  const settled = all.filter(({paymentStatus}) => PAID_OR_ON_ITS_WAY.includes(paymentStatus));
  return {
    all,
    /** Overdue payments first, then the one with the earliest date. Payments that wait for a date are last. */
    due: sortBy(open, [({paymentStatus}) => -PRESSING.indexOf(paymentStatus), dayToSortBy])[0],
    latest: sortBy(settled, [({paidAt}) => paidAt ?? '']).at(-1),
    currency: String(currency),
  };
}

const METHODS = [
  {method: 'card', type: 'credit_card', name: 'Card', hint: 'Instant', sign: 'payments'},
  {method: 'bank_transfer', type: 'bank_account', name: 'Bank transfer', hint: '3 to 5 days', sign: 'bank'},
  {method: 'declined_card', type: 'credit_card', name: 'Declined card', hint: 'For testing', sign: 'warning'},
] as const;

type Settings = {payment_method_types: string[]; allow_gratuity: boolean};

const SETTINGS_OF_OLD: Settings = {payment_method_types: ['credit_card', 'bank_account'], allow_gratuity: false};

export function settingsOf({blocks, reports}: View, {block_id}: Block) {
  const invoice = blocks.find(({type}) => type === 'invoice_container_block');
  const charge = reports[block_id].chargeBlock ?? (invoice && reports[invoice.block_id].chargeBlock);
  const {payment_method_types: types, allow_gratuity} = (charge ?? SETTINGS_OF_OLD) as Settings;
  return {methods: METHODS.filter(({type}) => types.includes(type)), allow_gratuity};
}

/** The tip is in percent. `early` is the id of a payment that the client makes before it is due. */
export type PayEntry = {method: string; tip: number; early?: string};

export const payEntry = (view: View, block: Block, {entries}: Pick<Form, 'entries'>): PayEntry => ({
  method: settingsOf(view, block).methods[0].method,
  tip: 0,
  ...(entries[block.block_id] as Partial<PayEntry>),
});

export const tipOf = ({tip}: PayEntry, amount: number) => amountOf(tip, 'relative', amount);

/** The latest receipt is shown until the next payment is due, or until the client wants to pay it early. */
export function receiptFor(view: View, block: Block, form: Pick<Form, 'entries'>) {
  const {due, latest} = paymentsFor(view, block);
  const isDue = due && PRESSING.includes(due.paymentStatus) && !latest?.isJustPaid;
  const isWanted = due && payEntry(view, block, form).early === due.blockId;
  return isDue || isWanted ? undefined : latest;
}
