import {createHash} from 'node:crypto';
import {itemsOf} from '../../records/invoices';
import {money} from '../../records/money';
import type {Block} from '../../records/smartFiles';
import {parentOf} from '../editing/blockTree';
import type {Shown} from '../editing/Edit';
import {fieldOptions, fieldsIn, textsOf, wordsIn} from './contractFields';
import {isToBeChosen, scheduleReport} from './paymentReport';

type Reading = NonNullable<Block['as_signed']>;
type Rows = Reading['recaps'][string];

/** What a contract repeats of the rest of the file. Before clients have chosen what it is about there is nothing yet. */
const recaps: Record<string, (shown: Shown) => Rows | undefined> = {
  payments_recap(shown) {
    const schedule = shown.revision.blocks.find(({type}) => type === 'payment_schedule_block');
    if (!schedule || isToBeChosen(shown)) return undefined;
    const {currency, paymentBlocks} = scheduleReport(schedule, shown);
    return (paymentBlocks as {amount: number; dueDate: string}[]).map(({amount, dueDate}) => [
      dueDate,
      money(amount, String(currency)),
    ]);
  },
  services_recap({revision}) {
    const choice = revision.blocks.find(({type}) => type === 'services_selection_block');
    if (!choice?.chosen_on) return undefined;
    const chosen = choice.content?.chosen as string[] | undefined;
    return itemsOf(choice)
      .filter(({_id}) => !chosen || chosen.includes(_id))
      .map(({name, price}) => [name, money(price)]);
  },
};

export const hasClientSigned = ({signatures = []}: Block) =>
  signatures.some(({is_client, signed_on}) => is_client && signed_on);

/** What is read in the fields and recaps of a contract: what a client has signed stays as it was then. */
export function readingIn(
  shown: Shown,
  contract: Block,
  fields = textsOf(shown.revision, contract).flatMap(fieldsIn),
): Reading {
  const options = fields.length ? fieldOptions(shown) : [];
  const html = textsOf(shown.revision, contract).map(({content}) => content?.html);
  const repeated = Object.keys(recaps).flatMap(kind => {
    const rows = html.join().includes(`data-recap="${kind}"`) && recaps[kind](shown);
    return rows ? [[kind, rows]] : [];
  });
  const signed = hasClientSigned(contract) ? contract.as_signed : undefined;
  return {
    fields: {
      ...Object.fromEntries(fields.map(field => [field.field_id, wordsIn(field, options)])),
      ...signed?.fields,
    },
    recaps: {...Object.fromEntries(repeated), ...signed?.recaps},
  };
}

/** Changes with whatever is read in a contract. */
export function readingOf(shown: Shown, contract: Block) {
  const words = textsOf(shown.revision, contract).map(({content}) => content?.html);
  const read = JSON.stringify([words, readingIn(shown, contract)]);
  return createHash('sha256').update(read).digest('base64url');
}

/** The member has still to write what no client may change. */
export function waitsForMember(shown: Shown, text: Block) {
  const own = fieldsIn(text).filter(({fill_type}) => fill_type === 'vendor_required');
  const contract = own.length ? parentOf(shown.revision, text) : undefined;
  if (!contract) return false;
  const {fields} = readingIn(shown, contract);
  return own.some(({field_id}) => !fields[field_id]);
}
