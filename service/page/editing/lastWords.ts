import {conflict} from '../../http/Refusal';
import type {Revision} from '../../records/smartFiles';
import {heldText} from '../heldText';
import {markOf} from '../markOf';
import type {Edit} from './Edit';

const keyOf = ({input}: Edit, field: string) => `${input.text('blockId')} ${field}`;

export const heldIn = ({blocks}: Revision, {input}: Edit, field: string) =>
  heldText(blocks, {blockId: input.text('blockId'), field}) ?? '';

/** Which window has written in a field last, for words that come from another one. */
export function noteWords(edit: Edit, field: string) {
  const {file, revision, input} = edit;
  const last = {window: input.textOr('window', null), mark: markOf(heldIn(revision, edit, field))};
  file.last_words = {...file.last_words, [keyOf(edit, field)]: last};
}

/**
 * Whether nobody else has written in the field since its window did. In doubt words are taken, but not `late` ones: a lot
 * may have happened before they came.
 */
export function isOwnText(edit: Edit, field: string, isLate: boolean) {
  const {file, revision, input} = edit;
  const last = file.last_words?.[keyOf(edit, field)];
  if (!last) return !isLate;
  const isOwn = last.window !== null && last.window === input.textOr('window', null);
  return isOwn && (!isLate || last.mark === markOf(heldIn(revision, edit, field)));
}

export const wordsRefused = () =>
  conflict('A text in this file has changed since you wrote in it. Your words were not saved.');
