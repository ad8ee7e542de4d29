import {htmlToText} from '@/core/common/htmlToText';
import {escapeHtml} from '../../http/escapeHtml';
import type {Block, Revision} from '../../records/smartFiles';
import {fieldsIn, textsOf} from './contractFields';

const FIELD = /<span data-field="([^"]*)">.*?<\/span>/gs;
const END_OF_LINE = /<\/(?:p|h\d|li|div)>|<br\s*\/?>/i;

/** The text of a contract, with names in place of its fields. */
function wordsIn(text: Block) {
  const nameOf = (id: string) => fieldsIn(text).find(({field_id}) => field_id === id)?.placeholder ?? '';
  return String(text.content?.html ?? '').replace(FIELD, (_, id) => escapeHtml(nameOf(id)));
}

/** The first line of a contract, so that members can tell templates apart. */
export const firstLineOf = (revision: Revision, contract: Block) =>
  textsOf(revision, contract)
    .flatMap(text => wordsIn(text).split(END_OF_LINE))
    .map(htmlToText)
    .find(Boolean) ?? '';
