import {cleanHtml} from '../../http/cleanHtml';
import {conflict, tooLarge} from '../../http/Refusal';
import type {Revision} from '../../records/smartFiles';
import {heldText} from '../heldText';
import {isTooLong, TOO_LONG} from '../longText';
import {blockIn} from './blockTree';
import {addCopiedFields} from './copiedFields';
import type {Edit, EditCommands} from './Edit';
import {contentOf} from './history';
import {invoiceWriters} from './invoice';
import {isDirtyFlow} from './replies';

/** Writes what was typed in a field of the named block. */
export type Writers = Record<string, (edit: Edit, blockId: string, value: string) => void>;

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
  if (Object.hasOwn(writers, field)) writers[field](edit, edit.input.text('blockId'), value);
}

const heldIn = ({blocks}: Revision, {input}: Edit) =>
  heldText(blocks, {blockId: input.text('blockId'), field: input.text('field')}) ?? '';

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
    if (isTooLong(input.text('field'), value)) throw tooLarge(TOO_LONG);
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
