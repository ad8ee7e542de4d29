import {cleanHtml} from '../../http/cleanHtml';
import type {Json} from '../../http/Input';
import {conflict} from '../../http/Refusal';
import type {Revision} from '../../records/smartFiles';
import {blockIn} from './blockTree';
import {addCopiedFields} from './copiedFields';
import type {Edit, EditCommands} from './Edit';
import {contentOf} from './history';
import {invoiceWriters} from './invoice';
import {itemsIn} from './invoiceLines';
import {isDirtyFlow} from './replies';

/** Writes what was typed in a field of the named block. */
export type Writers = Record<string, (edit: Edit, blockId: string, value: string) => void>;

const MOST_LETTERS = 200_000;

const writers: Writers = {
  html(edit, blockId, value) {
    const block = blockIn(edit.revision, blockId);
    const html = cleanHtml(value);
    if (typeof block?.content?.html !== 'string' || block.content.html === html) return;
    block.content.html = html;
    addCopiedFields(edit, block);
  },
  question({revision}, blockId, value) {
    const block = blockIn(revision, blockId);
    if (block?.type !== 'question_block') return;
    block.content = {...block.content, question: value};
    const question = revision.questions.find(one => one.connected_variable_id === block.connected_variable_id);
    if (question) question.title = value;
  },
  ...invoiceWriters,
};

function write(edit: Edit, value: string) {
  const field = edit.input.text('field');
  if (Object.hasOwn(writers, field)) writers[field](edit, edit.input.text('blockId'), value.slice(0, MOST_LETTERS));
}

/** Under which name a block or a line of the invoice holds what is typed in a field. */
const KEYS: Record<string, string> = {
  invoice_title: 'title',
  invoice_po: 'po',
  item_name: 'name',
  item_description: 'description',
  item_quantity: 'quantity',
  item_price: 'price_per_unit',
};

function heldIn(revision: Revision, {input}: Edit) {
  const [id, field] = [input.text('blockId'), input.text('field')];
  const lines = itemsIn(revision).flatMap(item => [item, ...(item.children ?? [])]);
  const holder = blockIn(revision, id)?.content ?? lines.find(({_id}) => _id === id);
  return String((holder as Json | undefined)?.[KEYS[field] ?? field] ?? '');
}

/** Whether the field holds one of these texts, as it was typed or as it is kept. */
function holdsOneOf(edit: Edit, texts: string[]) {
  const held = heldIn(edit.revision, edit);
  const keptAs = (text: string) => {
    const revision = structuredClone(contentOf(edit.revision));
    write({...edit, revision}, text);
    return heldIn(revision, edit);
  };
  return texts.some(text => text === held || keptAs(text) === held);
}

const MOST_NAMES = 50;

export const typingCommands: EditCommands = {
  /**
   * Sent by the page itself while the member writes in it, each `sending` with a name of its own. What comes late tells
   * what the field held `before`: what was written there since then stays.
   */
  edit_text: edit => {
    const {input, file} = edit;
    const sending = input.textOr('sending', null);
    const {taken_words: taken = []} = file;
    if (sending && taken.includes(sending)) return isDirtyFlow;
    const value = input.textOr('value', '');
    const before = input.textOr('before', null);
    if (before !== null && !holdsOneOf(edit, [before, value])) {
      throw conflict('A text in this file has changed since you wrote in it. Your words were not saved.');
    }
    write(edit, value);
    if (sending) file.taken_words = [...taken, sending].slice(-MOST_NAMES);
    edit.typingIn = `${input.text('blockId')} ${input.text('field')}`;
    return isDirtyFlow;
  },
};
