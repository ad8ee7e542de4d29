import {conflict} from '../../http/HttpError';
import {withOrigin} from '../../http/ownOrigin';
import type {Block, Revision} from '../../records/smartFiles';
import {fieldText} from '../fieldText';
import {hashText} from '../hashText';
import type {Edit} from './Edit';

const keyOf = ({input}: Edit, field: string) => `${input.text('blockId')} ${field}`;

export const heldIn = ({blocks}: Revision, {input}: Edit, field: string) =>
  fieldText(blocks, {blockId: input.text('blockId'), field}) ?? '';

/** Whether `sent` is the text that the field has. Pages know links with the server's address, and hash long texts. */
export function isMeant({call: {request}}: Edit, held: string, sent: string) {
  const shown = withOrigin(held, request);
  return sent === hashText(shown) || withOrigin(sent, request) === shown;
}

/** Remembers which browser window has changed this field last, to notice when text comes from another one. */
export function noteWords(edit: Edit, field: string) {
  const {file, revision, input} = edit;
  const last = {window: input.textOr('window', null), mark: hashText(heldIn(revision, edit, field))};
  file.last_words = {...file.last_words, [keyOf(edit, field)]: last};
}

/** The window now counts as the last writer. Otherwise text that it sends a moment later would be refused. */
export function noteUndone({file, input}: Edit, blocks: Block[]) {
  const window = input.textOr('window', null);
  if (!window) return;
  const noted = Object.entries(file.last_words ?? {}).map(([key, last]) => {
    const [blockId, field] = key.split(' ');
    const held = fieldText(file.blocks, {blockId, field}) ?? '';
    const isSame = fieldText(blocks, {blockId, field}) === held;
    return [key, isSame ? last : {window, mark: hashText(held)}];
  });
  file.last_words = Object.fromEntries(noted);
}

/**
 * Whether no other window has changed the field since this one did. If that isn't known, text is accepted, but not if
 * it comes `late`: a lot may have changed before it arrived.
 */
export function isOwnText(edit: Edit, field: string, isLate: boolean) {
  const {file, revision, input} = edit;
  const last = file.last_words?.[keyOf(edit, field)];
  if (!last) return !isLate;
  const isOwn = last.window !== null && last.window === input.textOr('window', null);
  return isOwn && (!isLate || last.mark === hashText(heldIn(revision, edit, field)));
}

export const wordsRefused = () =>
  conflict('A text in this file was changed elsewhere, so your edits to it weren’t saved.');
