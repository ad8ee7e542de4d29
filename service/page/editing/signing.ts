import type {Input} from '../../http/Input';
import {conflict} from '../../http/Refusal';
import type {Block, Signature} from '../../records/smartFiles';
import {fieldsIn, type SmartField, textsOf} from '../reports/contractFields';
import {hasClientSigned, readingIn, readingOf} from '../reports/contractReading';
import {isSigned, wordsOf} from '../reports/contractReports';
import {blockIn, removeBlock} from './blockTree';
import {bringBack} from './bringBack';
import type {Shown} from './Edit';
import type {Everywhere} from './history';
import {isBlank} from './validate';

type Place = {shown: Shown; everywhere: Everywhere};

const MOST_LETTERS = 1000;

export const NOTHING_TO_SIGN = 'This contract has no text yet, so nobody can sign it.';

const isFilledIn = ({fill_type, field_id}: SmartField, values: object) =>
  fill_type !== 'vendor_required' && Object.hasOwn(values, field_id);

/** Who signs first fills in what is left for clients. Nobody changes what somebody has signed. */
function filled(field: SmartField, values: Record<string, unknown>): SmartField {
  if (!isFilledIn(field, values)) return field;
  return {...field, value: String(values[field.field_id] ?? '').slice(0, MOST_LETTERS)};
}

/** Nobody signs other words than they have read. */
export function checkReading(shown: Shown, contract: Block, input: Input) {
  const reading = readingOf(shown, contract);
  if (input.textOr('reading', reading) !== reading) {
    throw conflict('This contract has changed since you opened it. Please read it again.');
  }
}

/** Puts a signature under a contract, in each revision that says what was signed. */
export function signEverywhere(
  {shown, everywhere}: Place,
  contract: Block,
  {signee_id, ...signed}: Partial<Signature> & Pick<Signature, 'signee_id'>,
  values: Record<string, unknown> = {},
) {
  const seen = shown.revision;
  if (textsOf(seen, contract).every(({content}) => isBlank(content?.html))) throw conflict(NOTHING_TO_SIGN);
  const words = wordsOf(seen, contract);
  const isFirst = !isSigned(contract);
  const isClient = contract.signatures?.some(one => one.signee_id === signee_id && one.is_client);
  const fields = textsOf(seen, contract)
    .flatMap(fieldsIn)
    .map(field => (isFirst ? filled(field, values) : field));
  const as_signed = readingIn(shown, contract, fields);
  // What this client has emptied stays so. What was emptied before the contract changed shows its usual words again.
  for (const field of isFirst ? fields : []) {
    if (field.value === '' && isFilledIn(field, values)) as_signed.fields[field.field_id] = field.value;
  }
  const isMissing = fields.some(
    ({fill_type, field_id}) => fill_type === 'client_required' && !as_signed.fields[field_id],
  );
  if (isClient && isMissing) throw conflict('Please fill in what the contract asks for.');
  // Where a client has signed and nothing was kept, the contract goes on following its file.
  const isKept = isClient && (contract.as_signed || !hasClientSigned(contract));

  everywhere(revision => {
    const held = blockIn(revision, contract.block_id);
    if (!held || wordsOf(revision, held) !== words) return;
    // Their place was taken away there: the contract comes back as they have signed it.
    if (!held.signatures?.some(one => one.signee_id === signee_id)) return removeBlock(revision, held);
    if (isFirst) {
      for (const text of textsOf(revision, held)) {
        text.content = {...text.content, fields: fieldsIn(text).map(field => filled(field, values))};
      }
    }
    if (isKept) held.as_signed = as_signed;
    held.signatures = held.signatures.map(one => (one.signee_id === signee_id ? {...one, ...signed} : one));
  });
  everywhere(revision => void bringBack(seen, revision));
}
