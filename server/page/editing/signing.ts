import {conflict} from '../../http/HttpError';
import type {Input} from '../../http/Input';
import {stepsOf} from '../../records/editSteps';
import type {Block, Revision, Signature} from '../../records/smartFiles';
import {checkLength} from '../checkLength';
import {hasClientSigned, isOpenToClients} from '../contractSignatures';
import {isBlank} from '../isBlank';
import {fieldsIn, fieldsShownIn, type SmartField, textsOf} from '../reports/contractFields';
import {readingIn, readingsOf} from '../reports/contractReading';
import {wordsOf} from '../reports/contractReports';
import {placeholderForClients} from '../unnamedField';
import {blockIn, removeBlock} from './blockTree';
import {bringBack} from './bringBack';
import type {Shown} from './Edit';
import type {Everywhere} from './history';
import {emptied, sumsIn} from './recalculate';

type Place = {shown: Shown; everywhere: Everywhere};

const MAX_LENGTH = 1000;

export const NOTHING_TO_SIGN = 'This contract has no text yet, so it can’t be signed.';

const CHANGED = 'This contract has changed since you opened it. Please read it again.';

type Words = Record<string, string>;

const filled = (field: SmartField, words: Words): SmartField =>
  Object.hasOwn(words, field.field_id) ? {...field, value: words[field.field_id]} : field;

/** Refuses the signature if the contract has changed since the signer opened it. */
export function checkReading(shown: Shown, contract: Block, input: Input) {
  const readings = readingsOf(shown, contract);
  if (!readings.includes(input.textOr('reading', readings[0]))) throw conflict(CHANGED);
}

/** Refuses the signature if a field was closed in the meantime: what the client has typed there would be lost. */
function writtenIn(contract: Block, fields: SmartField[], standing: Words, values: Record<string, unknown>): Words {
  const written = fields
    .filter(({fill_type, field_id}) => fill_type !== 'vendor_required' && Object.hasOwn(values, field_id))
    .map(({field_id: id, placeholder}) => ({id, placeholder, words: String(values[id] ?? '')}))
    .filter(({id, words}) => words !== standing[id]);
  if (written.some(({id}) => !isOpenToClients(contract.signatures, standing[id]))) throw conflict(CHANGED);
  return Object.fromEntries(
    written.map(({id, placeholder, words}) => [id, checkLength(words, placeholderForClients(placeholder), MAX_LENGTH)]),
  );
}

/** Adds a signature to a contract, in every revision with the same text. */
export function signEverywhere(
  {shown, everywhere}: Place,
  contract: Block,
  {signee_id, ...signed}: Partial<Signature> & Pick<Signature, 'signee_id'>,
  values: Record<string, unknown> = {},
) {
  const seen = shown.revision;
  const texts = textsOf(seen, contract);
  if (texts.every(({content}) => isBlank(content?.html))) throw conflict(NOTHING_TO_SIGN);
  const words = wordsOf(seen, contract);
  const {fields: standing} = readingIn(shown, contract);
  const asked = texts.flatMap(fieldsShownIn);
  const written = writtenIn(contract, asked, standing, values);
  const fields = texts.flatMap(fieldsIn).map(field => filled(field, written));
  const as_signed = readingIn(shown, contract, fields);
  // Fields that this client has emptied stay empty. Those that were emptied before the contract changed show their
  // usual text.
  Object.assign(as_signed.fields, written);
  const isClient = contract.signatures?.some(one => one.signee_id === signee_id && one.is_client);
  const isMissing = asked.some(
    ({fill_type, field_id}) => fill_type === 'client_required' && !as_signed.fields[field_id],
  );
  if (isClient && isMissing && !hasClientSigned(contract))
    throw conflict('Please complete the contract’s required fields.');
  // If a client signed before texts were stored with signatures, the contract continues to follow its file.
  const isKept = isClient && (contract.as_signed || !hasClientSigned(contract));
  // In the draft, the member may have signed a text that this client has replaced.
  const isReplaced = Object.keys(written).some(id => standing[id]);
  // The draft takes over what a client signs, with the signatures that the contract already has.
  const given = contract.signatures?.filter(({signed_on}) => isKept && signed_on) ?? [];
  const sums = sumsIn(shown, contract);
  const editor = stepsOf(shown.records, shown.file).member_id;
  /** A colleague is changing amounts that this member hasn't seen. After a restart, nobody knows who it was. */
  const isUnseen = (revision: Revision, held: Block) =>
    !isClient && editor !== signee_id && !hasClientSigned(held) && sumsIn({...shown, revision}, held) !== sums;

  everywhere(revision => {
    const held = blockIn(revision, contract.block_id);
    if (!held || wordsOf(revision, held) !== words || isUnseen(revision, held)) return;
    // The draft no longer has this signer, so its contract is removed here. `bringBack` restores it as it was signed.
    if (!held.signatures?.some(one => one.signee_id === signee_id)) return removeBlock(revision, held);
    for (const text of textsOf(revision, held)) {
      text.content = {...text.content, fields: fieldsIn(text).map(field => filled(field, written))};
    }
    if (isKept) held.as_signed = as_signed;
    held.signatures = held.signatures.map(one => {
      if (one.signee_id === signee_id) return {...one, ...signed};
      const same = !one.signed_on && given.find(other => other.signee_id === one.signee_id);
      if (same) return {...same};
      return isReplaced ? emptied(one) : one;
    });
  });
  everywhere(revision => void bringBack(seen, revision));
}
