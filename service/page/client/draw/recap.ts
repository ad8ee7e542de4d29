/*
 * Draws a short repetition of payments or of chosen services as a heading with rows. The rows are
 * worked out from the view on each call, so they follow the blocks and reports as they stand.
 * Where there is nothing to repeat yet, a quiet sentence takes their place.
 */
import type {Item} from '../../../records/items';
import {money} from '../../../records/money';
import type {View} from '../../protocol';
import {element} from './element';
import {row} from './row';

type Due = {amount: number; dueDate: string};

const none = (words: string) => element('p', {className: 'quiet'}, words);

function payments({blocks, reports}: View) {
  const schedule = blocks.find(({type}) => type === 'payment_schedule_block');
  const report = schedule && reports[schedule.block_id];
  // Covers three cases with one sentence: no schedule block, no report for it, or a schedule that
  // is disabled.
  if (!report || report.isPaymentScheduleBlockDisabled) return [none('Known once services are chosen')];
  return (report.paymentBlocks as Due[]).map(({amount, dueDate}) =>
    row(dueDate, money(amount, String(report.currency))),
  );
}

function services({blocks}: View) {
  const choice = blocks.find(({type}) => type === 'services_selection_block');
  if (!choice?.chosen_on) return [none('Your client has not chosen yet')];
  // Without a list of chosen ids every item counts as chosen, whereas an empty list leaves no
  // rows.
  const chosen = choice.content?.chosen as string[] | undefined;
  const items = (choice.content?.items ?? []) as Item[];
  return items.filter(({_id}) => !chosen || chosen.includes(_id)).map(({name, price}) => row(name, money(price)));
}

/** What a contract repeats of the rest of the file. */
export function recap(kind: string, view: View) {
  // Any kind other than payments_recap is drawn as services.
  const isPayments = kind === 'payments_recap';
  const rows = isPayments ? payments(view) : services(view);
  return element('div', {className: 'recap'}, element('h3', {}, isPayments ? 'Payments' : 'Services'), ...rows);
}
