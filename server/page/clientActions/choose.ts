import {xor} from 'es-toolkit';
import {conflict} from '../../http/HttpError';
import type {Input} from '../../http/Input';
import {invoiceIn, itemsOf, type PaymentRule, priceOf, restartDueDates, scheduleOf} from '../../records/invoices';
import {printableAmount} from '../../records/money';
import {chosenIn, isOffer} from '../../records/offers';
import {isOpen} from '../../records/payments';
import {isPlanAhead} from '../../records/progress';
import {isSignedByClient} from '../../records/signers';
import type {Block, Revision} from '../../records/smartFiles';
import type {Shown} from '../editing/Edit';
import {takeChosen} from '../editing/invoiceLines';
import {balancePlan, recalculate} from '../editing/recalculate';
import {setRule} from '../editing/schedule';
import {isPaidAtAll} from '../reports/invoiceReports';
import type {ClientActionContext} from './ClientActionContext';

/** Each choice starts with the amounts that the member has set, even if they didn't fit the last one. */
function planPayments(shown: Shown) {
  for (const one of scheduleOf(shown.revision)) {
    const {set_amount} = one.rule;
    if (set_amount) setRule(one, {...set_amount, set_amount: undefined});
  }
  const plan = scheduleOf(shown.revision);
  recalculate(shown);
  balancePlan(shown);
  for (const one of plan) {
    const {amount_calc_type, fixed_amount = one.payment.amount, percentage} = one.rule;
    const now: PaymentRule = one.block.content ?? {};
    if (now.amount_calc_type === amount_calc_type) continue;
    setRule(one, {set_amount: {amount_calc_type: amount_calc_type ?? 'fixed', fixed_amount, percentage}});
  }
}

/** Whether someone has changed the choice since the client's page loaded it. */
const isNews = ({chosen_on}: Block, input: Input) =>
  !!chosen_on && input.has('chosen_on') && input.textOr('chosen_on', null) !== chosen_on;

/** Whether the same page has `sent` the latest choice, but its response got lost. */
const isOwnChoice = (block: Block, ids: string[], input: Input) =>
  [ids, ...input.texts('sent').map(sent => sent.split(','))].some(one => !xor(one, chosenIn(block)).length);

function chosenMeanwhile(block: Block, ids: string[], input: Input) {
  if (!isNews(block, input) || isOwnChoice(block, ids, input)) return [];
  return itemsOf(block).filter(({_id}) => chosenIn(block).includes(_id));
}

/**
 * The services that the client knew as chosen. The page sends them as `shown`. If it has sent the latest choice itself,
 * or was opened with an older version, it is the stored choice.
 */
function seenAsChosen(block: Block, input: Input) {
  if (!block.chosen_on) return [];
  return input.has('shown') && !isNews(block, input) ? input.texts('shown') : chosenIn(block);
}

/**
 * Whether the client can choose from this offer although something is paid: nothing of it is on the invoice yet, and
 * another payment is still open.
 */
function isAddition(seen: Revision, offer: Block) {
  const offered = itemsOf(offer).map(({_id}) => _id);
  const isInvoiced = itemsOf(invoiceIn(seen).services).some(({_id}) => offered.includes(_id));
  return !offer.chosen_on && !isInvoiced && scheduleOf(seen).some(({payment}) => isOpen(payment));
}

export function choose({records, file, seen, visitor, input, everywhere, notifyMember}: ClientActionContext) {
  const block = seen.blocks.find(one => one.block_id === input.text('block_id') && isOffer(one));
  const chosen = itemsOf(block).filter(({_id}) => input.texts('items').includes(_id));
  const ids = chosen.map(({_id}) => _id);
  if (!block || !chosen.length) throw conflict('Please choose at least one service.');
  if (isPaidAtAll({records, file, revision: seen}) && !isPlanAhead(seen) && !isAddition(seen, block))
    throw conflict('You’ve already paid. To change your selection, please contact us.');
  if (block.chosen_on && isSignedByClient(seen))
    throw conflict('A contract has already been signed. To change your selection, please contact us.');
  const meanwhile = chosenMeanwhile(block, ids, input);
  if (meanwhile.length) {
    const names = meanwhile.map(({name}) => name).join(', ');
    throw conflict(`Someone else has already chosen “${names}”. To change it, choose again.`);
  }

  const [action, verb] = block.chosen_on
    ? ['flow_service_selection_changes', 'changed the selection to']
    : ['flow_service_selected', 'selected'];
  const chosen_on = new Date().toISOString();
  const isFirst = !block.chosen_on;
  const shown = seenAsChosen(block, input);
  everywhere(revision => {
    const same = revision.blocks.find(({block_id}) => block_id === block.block_id);
    takeChosen(revision, same ?? block, ids, shown);
    if (same) Object.assign(same, {chosen_on, content: {...same.content, chosen: ids}});
    if (isFirst) restartDueDates(revision);
    planPayments({records, file, revision});
  });
  const price = printableAmount(chosen.reduce((sum, item) => sum + priceOf(item), 0));
  const names = chosen.map(({name}) => name).join(', ');
  notifyMember(action, {price, item_title: names, message: `${visitor.full_name} ${verb} ${names} in ${file.title}`});
}
