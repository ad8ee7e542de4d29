import {cleanHtml} from '../../http/cleanHtml';
import {blockIn} from './blockTree';
import type {Edit, EditCommands} from './Edit';
import {invoiceWriters} from './invoice';
import {isDirtyFlow} from './replies';

/** Writes what was typed in a field of the named block. */
export type Writers = Record<string, (edit: Edit, blockId: string, value: string) => void>;

const MOST_LETTERS = 200_000;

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

export const typingCommands: EditCommands = {
  /** Sent by the page itself while the member writes in it. */
  edit_text: edit => {
    const [blockId, field] = [edit.input.text('blockId'), edit.input.text('field')];
    if (Object.hasOwn(writers, field))
      writers[field](edit, blockId, edit.input.textOr('value', '').slice(0, MOST_LETTERS));
    edit.typingIn = `${blockId} ${field}`;
    return isDirtyFlow;
  },
};
