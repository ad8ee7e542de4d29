import {cleanHtml} from '../../http/cleanHtml';
import {tooLarge} from '../../http/HttpError';
import {isTooLong, TOO_LONG} from '../longText';
import {blockIn} from './blockTree';
import {addCopiedFields} from './copiedFields';
import type {Edit, EditCommands} from './Edit';
import {contentOf} from './history';
import {invoiceWriters} from './invoice';
import {heldIn, isMeant, isOwnText, noteWords, wordsRefused} from './lastWords';
import {isDirtyFlow} from './replies';

export type Writers = Record<string, (edit: Edit, blockId: string, value: string) => void>;

const writers: Writers = {
  html({revision}, blockId, value) {
    const block = blockIn(revision, blockId);
    if (block && typeof block.content?.html === 'string') block.content.html = cleanHtml(value);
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

/** Removes attributes that older versions of the server didn't keep, so that texts can be compared. */
const withoutLooks = (html: string) => html.replace(/ (style|start|value|type|colspan|rowspan)="[^"]*"/g, '');

/** Whether the field contains one of these texts, as it was typed or as the server stores it. */
function holdsOneOf(edit: Edit, texts: string[]) {
  const field = edit.input.text('field');
  const held = heldIn(edit.revision, edit, field);
  const keptAs = (text: string) => {
    const revision = structuredClone(contentOf(edit.revision));
    write({...edit, revision}, text);
    return heldIn(revision, edit, field);
  };
  return (
    texts.some(text => isMeant(edit, held, text)) ||
    texts.some(text => withoutLooks(keptAs(text)) === withoutLooks(held))
  );
}

const MAX_NAMES = 50;

export const typingCommands: EditCommands = {
  /**
   * Sent by the page itself while the member types. `sending` is the id of the request. `before` is the text that the
   * field had, as far as the page knows: if someone else has changed it since, the request is refused.
   */
  edit_text: edit => {
    const {input, file} = edit;
    const sending = input.textOr('sending', null);
    const {taken_words: taken = []} = file;
    if (sending && taken.includes(sending)) return isDirtyFlow;
    const field = input.text('field');
    const value = input.textOr('value', '');
    if (isTooLong(field, value)) throw tooLarge(TOO_LONG);
    const before = input.textOr('before', null);
    const isLate = input.flag('isLate') || !input.has('window');
    if (before !== null && !isOwnText(edit, field, isLate) && !holdsOneOf(edit, [before, value])) throw wordsRefused();
    const held = heldIn(edit.revision, edit, field);
    write(edit, value);
    if (heldIn(edit.revision, edit, field) !== held) addCopiedFields(edit);
    noteWords(edit, field);
    if (sending) file.taken_words = [...taken, sending].slice(-MAX_NAMES);
    edit.typingIn = `${input.text('blockId')} ${input.text('field')}`;
    return isDirtyFlow;
  },
};
