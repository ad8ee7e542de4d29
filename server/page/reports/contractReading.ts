import {createHash} from 'node:crypto';
import {companies} from '../../records/companies';
import {invoiceIn, itemsOf, scheduleOf} from '../../records/invoices';
import {money} from '../../records/money';
import {coveredBy, type Payment} from '../../records/payments';
import {isChoiceAhead} from '../../records/progress';
import {offeredQuantity} from '../../records/quantityWords';
import type {Block} from '../../records/smartFiles';
import {hasClientSigned} from '../contractSignatures';
import {parentOf} from '../editing/blockTree';
import type {Shown} from '../editing/Edit';
import {fieldOptions, fieldsIn, fieldsShownIn, type SmartField, textsOf, wordsIn} from './contractFields';
import {formatDueDate} from './paymentReport';

type Reading = NonNullable<Block['as_signed']>;
type Rows = Reading['recaps'][string];

/** Until clients have chosen services, there is nothing to repeat. */
const recaps: Record<string, (shown: Shown, contract: Block) => Rows | undefined> = {
  payments_recap(shown, contract) {
    const {records, file, revision} = shown;
    const schedule = revision.blocks.find(({type}) => type === 'payment_schedule_block');
    if (!schedule || isChoiceAhead(shown.revision)) return undefined;
    const currency = records.get(companies, file.company_id)?.currency ?? 'USD';
    // A refund doesn't change what was signed.
    const amountOf = hasClientSigned(contract) ? ({amount}: Payment) => amount : coveredBy;
    return scheduleOf(revision, schedule).map(one => [formatDueDate(one), money(amountOf(one.payment), currency)]);
  },
  services_recap({revision}, contract) {
    const choice = revision.blocks.find(({type}) => type === 'services_selection_block');
    if (!choice?.chosen_on) return undefined;
    const chosen = choice.content?.chosen as string[] | undefined;
    const billed = itemsOf(invoiceIn(revision).services);
    // Members can replace services that clients have chosen. A signed contract still lists the client's choice.
    const agreed =
      billed.length && !hasClientSigned(contract)
        ? billed
        : itemsOf(choice).filter(({_id}) => !chosen || chosen.includes(_id));
    return agreed.map(item => {
      const words = [item.name, offeredQuantity(item, revision.blocks)];
      return [words.filter(Boolean).join(', '), money(item.price)];
    });
  },
};

const signedIn = (contract: Block) => (hasClientSigned(contract) ? contract.as_signed : undefined);

function wordsOfFields(shown: Shown, contract: Block, fields: SmartField[]): Reading['fields'] {
  const options = fields.length ? fieldOptions(shown) : [];
  const words = Object.fromEntries(fields.map(field => [field.field_id, wordsIn(field, options)]));
  return {...words, ...signedIn(contract)?.fields};
}

/** What a client has signed no longer changes. */
export function readingIn(
  shown: Shown,
  contract: Block,
  fields = textsOf(shown.revision, contract).flatMap(fieldsIn),
): Reading {
  const html = textsOf(shown.revision, contract).map(({content}) => content?.html);
  const repeated = Object.keys(recaps).flatMap(kind => {
    const rows = html.join().includes(`data-recap="${kind}"`) && recaps[kind](shown, contract);
    return rows ? [[kind, rows]] : [];
  });
  return {
    fields: wordsOfFields(shown, contract, fields),
    recaps: {...Object.fromEntries(repeated), ...signedIn(contract)?.recaps},
  };
}

const lockedIn = (text: Block) => fieldsShownIn(text).filter(({fill_type}) => fill_type === 'vendor_required');

/**
 * Hashes of everything that people read in a contract, and of which fields clients can't fill in. A signer sends back
 * the first one. Pages that were opened with an older version send the second one, which doesn't include those fields.
 */
export function readingsOf(shown: Shown, contract: Block) {
  const texts = textsOf(shown.revision, contract);
  const read = [texts.map(({content}) => content?.html), readingIn(shown, contract)];
  const locked = texts.flatMap(lockedIn).map(({field_id}) => field_id);
  return [[...read, locked], read].map(one => createHash('sha256').update(JSON.stringify(one)).digest('base64url'));
}

export function waitsForMember(shown: Shown, text: Block) {
  const own = lockedIn(text);
  const contract = own.length ? parentOf(shown.revision, text) : undefined;
  if (!contract) return false;
  const words = wordsOfFields(shown, contract, own);
  return own.some(({field_id}) => !words[field_id]);
}
