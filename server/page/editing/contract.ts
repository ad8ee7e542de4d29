/*
 * Carries out the commands that change a contract: adding and filling its smart fields, assigning
 * signers, signing, and removing a signer. A command looks up its block in the draft, changes it
 * in place and returns the reply for the page, or throws an HTTP error if the change isn't
 * allowed. Signing takes one of two ways, into the draft or into the version that clients see, and
 * both first check that the place is the caller's own and then the reading. A signer is held
 * twice, in the contract's list of signatures and in the content of the signature block, so the
 * two have to change together.
 */
import {cleanHtml} from '../../http/cleanHtml';
import {escapeHtml} from '../../http/escapeHtml';
import {badRequest, conflict, forbidden, notFound, tooLarge} from '../../http/HttpError';
import {noteFlowActivity} from '../../records/flowActivity';
import {followProgress, isFullySigned} from '../../records/progress';
import {projects} from '../../records/projects';
import type {Block, Revision, Signature} from '../../records/smartFiles';
import {users} from '../../records/users';
import {newId} from '../../storage/ids';
import {isTooLong, TOO_LONG} from '../longText';
import {blankField, FILL_TYPES, fieldOptions, fieldsIn, type SmartField, wordsIn} from '../reports/contractFields';
import {signatureOf} from '../reports/contractReports';
import {blockIn, parentOf, removeBlock} from './blockTree';
import {addCopiedFields} from './copiedFields';
import type {Edit, EditCommands} from './Edit';
import {isMeant, noteWords} from './lastWords';
import {isDirtyFlow, says, updated} from './replies';
import {checkReading, signEverywhere} from './signing';

const RECAPS = ['payments_recap', 'services_recap'] as const;
const MAX_NAME_LENGTH = 200;
/** Half a megabyte, encoded as Base64. */
const MAX_DRAWING_LENGTH = 680_000;

/**
 * The shortest match keeps the rest of the text out of the mark, even if the mark spans lines. The
 * pattern isn't global, so one mark is replaced, and testing it leaves no position behind that
 * would affect the next use.
 */
const CARET = /<span data-field="caret">.*?<\/span>|<div data-recap="caret">.*?<\/div>/s;

/**
 * An unknown id and a block of another type get the same answer.
 */
function textFor({revision, input}: Edit): Block {
  const text = blockIn(revision, input.text('blockId'));
  if (text?.type !== 'contract_html_block') throw notFound('This text');
  return text;
}

/** Inserts at the caret, or at the end. The page sends the whole text with it, which must not overwrite a newer one. */
function insert(edit: Edit, text: Block, piece: string) {
  const marked = edit.input.textOr('html', null);
  if (isTooLong('html', marked ?? '')) throw tooLarge(TOO_LONG);
  const held = String(text.content?.html ?? '');
  // Cleaned before it is compared or stored. Without a sent text, the piece goes into the one that
  // is held.
  const html = marked === null ? held : cleanHtml(marked);
  const before = edit.input.textOr('before', null);
  // In an empty line, the mark replaces the line break.
  const isHeld = ['', '<br>'].some(end => html.replace(CARET, end) === held);
  if (marked !== null && before !== null && !isMeant(edit, held, before) && !isHeld) {
    throw conflict('This text has changed in the meantime. Please try again.');
  }
  const isMarked = CARET.test(html);
  // A recap is a block of its own. An inline field needs a paragraph around it when it lands at
  // the end, but not at the caret, where it is already inside the text.
  const wrapped = piece.startsWith('<div') ? piece : `<p>${piece}</p>`;
  // The replacement is a function, because a dollar sign in a plain string would be read as a
  // pattern.
  text.content = {...text.content, html: isMarked ? html.replace(CARET, () => piece) : html + wrapped};
  // The sent text can contain fields that were pasted from another contract. This reads them from
  // the content, so it has to run after the new text is set.
  addCopiedFields(edit);
  noteWords(edit, 'html');
}

/** A value that is the same as the field's source isn't stored, so that it follows the source. */
function fieldChange(
  edit: Edit,
  field: SmartField,
  {paramName, newValue}: Record<string, unknown>,
): Partial<SmartField> {
  const value = typeof newValue === 'string' ? newValue : '';
  if (paramName === 'fill_type') {
    const fill_type = FILL_TYPES.find(type => type === value);
    // An unknown fill type changes nothing, so the field keeps the one it has.
    return fill_type ? {fill_type} : {};
  }
  const isText = ['name', 'default_value', 'placeholder', 'category', 'data_source_type', 'data_source_property'];
  // Other properties are ignored, above all the id, which connects the definition to its place in
  // the text.
  if (!isText.includes(String(paramName))) return {};
  if (paramName !== 'default_value') return {[String(paramName)]: value};
  // Looks up the source by the name that the field has now, so a new name has to be applied before
  // its value. If the source gives 'Rosewood Gala', sending the same words stores an empty value,
  // while 'Our gala' is stored as it is.
  const source = fieldOptions(edit).find(({name}) => name === field.name);
  return {default_value: source?.value === value ? '' : value};
}

/**
 * Works on the draft or on a published revision. The signature has to be the very object in the
 * contract's list, because callers change it in place and tell it from the others by identity.
 */
function signaturePlace({revision}: {revision: Revision}, id: string) {
  const block = blockIn(revision, id);
  const contract = block && parentOf(revision, block);
  const signature = block && signatureOf(contract, block);
  return block && contract && signature ? {block, contract, signature} : undefined;
}

function ownPlace({input, call}: Edit, revision: Revision) {
  const place = signaturePlace({revision}, input.text('blockId'));
  if (!place) throw notFound('This signature');
  if (place.signature.signee_id !== call.caller._id) throw forbidden('You can’t sign for someone else.');
  return place;
}

/** The signature keeps the name that the signer has today. */
function signatureFrom({input, call}: Edit): Pick<Signature, 'full_name' | 'signed_on' | 'value' | 'value_type'> {
  const {full_name} = call.caller;
  const signed_on = new Date().toISOString();
  const value_type = input.oneOf('signatureType', ['typed', 'drawn']);
  const value = input.text('signature');
  // A long typed name is cut to 200 characters, not refused.
  if (value_type === 'typed') return {full_name, signed_on, value_type, value: value.slice(0, MAX_NAME_LENGTH)};
  // Base64 takes four characters for three bytes, so 680,000 characters hold about 510,000 bytes,
  // slightly more than the message promises.
  const isDrawing = /^data:image\/png;base64,[A-Za-z0-9+/]+=*$/.test(value) && value.length <= MAX_DRAWING_LENGTH;
  if (!isDrawing) throw badRequest('A drawn signature has to be a picture of 500 kB at most.');
  return {full_name, signed_on, value_type, value};
}

/** The member signs the version that clients see. If the draft has another text, it has to be signed again. */
function signForAll(edit: Edit) {
  const {file, records, call, everywhere, input} = edit;
  // A file that was never published has no such revision, so its draft counts as the shown
  // version.
  const shown = {records, file, revision: file.published_revision ?? file};
  const {contract, signature} = ownPlace(edit, shown.revision);
  // The reading is checked before anything is signed. Progress and activity come after the
  // signature, since they depend on whether it completes the contract.
  checkReading(shown, contract, input);
  signEverywhere({shown, everywhere}, contract, {...signatureFrom(edit), signee_id: signature.signee_id});
  followProgress(edit);
  if (isFullySigned(contract)) noteFlowActivity(records, file, call.caller, 'flow_contract_complete');
}

export const contractCommands: EditCommands = {
  add_smart_field: edit => {
    const {input} = edit;
    const text = textFor(edit);
    if (input.text('name') !== 'field') {
      insert(edit, text, `<div data-recap="${input.oneOf('name', RECAPS)}"></div>`);
      return updated;
    }
    const field = blankField(`field-${newId()}`);
    // The definition has to be there before the text is inserted. Otherwise the search for copied
    // fields would take the new id for an unknown one and define it a second time, as required.
    text.content = {...text.content, fields: [...fieldsIn(text), field]};
    insert(edit, text, `<span data-field="${escapeHtml(field.field_id)}"></span>`);
    return updated;
  },

  update_smart_field: edit => {
    const text = textFor(edit);
    const id = edit.input.text('fieldId');
    // The changes go to a copy, which replaces the held fields in one go. An unknown field id
    // leaves them as they were.
    const fields = structuredClone(fieldsIn(text));
    const field = fields.find(({field_id}) => field_id === id);
    for (const change of edit.input.list('dataToUpdate')) {
      if (field) Object.assign(field, fieldChange(edit, field, change));
    }
    text.content = {...text.content, fields};
    return isDirtyFlow;
  },

  /** The page sends this when a field is tapped, because only the server knows which values are available. */
  tap_smart_field: edit => {
    const text = textFor(edit);
    const field = fieldsIn(text).find(({field_id}) => field_id === edit.input.text('fieldId'));
    // An id in the text without a definition gets no reply.
    if (!field) return undefined;
    const options = fieldOptions(edit);
    const initialValue = wordsIn(field, options);
    return says('smart_field_clicked', {
      smartFieldData: field,
      initialValue,
      blockId: text.block_id,
      // The sheet reads the field's value from the option with the same name.
      optionalFields: options.map(option => (option.name === field.name ? {...option, initialValue} : option)),
    });
  },

  update_assignee_of_contract: edit => {
    const {revision, records, file, input} = edit;
    const place = signaturePlace(edit, input.text('blockId'));
    const signee = records.get(users, input.text('signeeId'));
    const project = records.get(projects, file.workspace_id ?? undefined);
    // Someone outside the project, or a file without one, changes nothing. The reply still goes
    // out, so the page shows the signer who is really assigned.
    if (!place || !signee || !project?.member_ids.includes(signee._id)) return updated;
    const {block, contract, signature} = place;
    if (signature.signed_on) throw conflict('This person has already signed.');
    if (contract.signatures?.some(other => other !== signature && other.signee_id === signee._id)) {
      throw conflict(`${signee.full_name} is already a signer on this contract.`);
    }
    // Anyone who doesn't belong to the file's company signs as a client. The mark of an earlier
    // signature belonged to the former signer, so it is cleared.
    Object.assign(signature, {
      signee_id: signee._id,
      full_name: signee.full_name,
      is_client: !signee.company_ids.includes(file.company_id),
      was_signed: undefined,
    });
    // The block's content has to name the same signer as the contract's list.
    const held = blockIn(revision, block.block_id) as Block;
    held.content = {...held.content, signee_id: signee._id};
    return updated;
  },

  /** Each report reads the project's members again, so there is nothing to do here. */
  add_member: () => undefined,

  update_signature: edit => {
    const {input, revision} = edit;
    if (input.oneOf('updateType', ['draft', 'active']) === 'active') {
      signForAll(edit);
      return undefined;
    }
    const {contract, signature} = ownPlace(edit, revision);
    checkReading(edit, contract, input);
    Object.assign(signature, signatureFrom(edit));
    return updated;
  },
};

/** Returns false if the id belongs to another block. */
export function deleteSignature(edit: Edit, id: string) {
  const place = signaturePlace(edit, id);
  if (!place) return false;
  const {block, contract, signature} = place;
  if (signature.signed_on) throw conflict('This person has already signed.');
  if (contract.signatures?.length === 1) throw conflict('A contract needs at least one signer.');
  // Takes the place out of the contract's list and then removes its block, so that neither is left
  // without the other.
  contract.signatures = contract.signatures?.filter(other => other !== signature);
  removeBlock(edit.revision, block);
  return true;
}
