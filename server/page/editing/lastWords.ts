import {conflict} from '../../http/HttpError';
import {withOrigin} from '../../http/ownOrigin';
import type {Block, Revision} from '../../records/smartFiles';
import {fieldText} from '../fieldText';
import {hashText} from '../hashText';
import type {Edit} from './Edit';

const keyOf = ({input}: Edit, field: string) => `${input.text('blockId')} ${field}`;

export const heldIn = ({blocks}: Revision, {input}: Edit, field: string) =>
  fieldText(blocks, {blockId: input.text('blockId'), field}) ?? '';

/** Whether a page means this text. It knows links with the service's real address, and sends a mark of what is long. */
export function isMeant({call: {request}}: Edit, held: string, sent: string) {
  const shown = withOrigin(held, request);
  return sent === hashText(shown) || withOrigin(sent, request) === shown;
}

/** Which window has written in a field last, for words that come from another one. */
export function noteWords(edit: Edit, field: string) {
  const {file, revision, input} = edit;
  const last = {window: input.textOr('window', null), mark: hashText(heldIn(revision, edit, field))};
  file.last_words = {...file.last_words, [keyOf(edit, field)]: last};
}

/** What a window has taken back, or brought back, is its own: words that it sends a moment later are no stranger's. */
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
 * Whether nobody else has written in the field since its window did. In doubt words are taken, but not `late` ones: a lot
 * may have happened before they came.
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
