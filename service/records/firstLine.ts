import {textOfHtml} from '@/core/common/textOfHtml';
import {escapeHtml} from '../http/escapeHtml';
import type {Block, Revision} from './smartFiles';

const FIELD = /<span data-field="([^"]*)">.*?<\/span>/gs;
const END_OF_LINE = /<\/(?:p|h\d|li|div)>|<br\s*\/?>/i;

/** The first words of a contract, by which templates can be told apart. Fields stand there by their names. */
export function firstLineOf({blocks}: Revision, contract: Block) {
  const text = blocks.find(
    ({block_id, type}) => type === 'contract_html_block' && contract.children.includes(block_id),
  );
  const {html = '', fields = []} = (text?.content ?? {}) as {
    html?: string;
    fields?: {field_id: string; placeholder: string}[];
  };
  const nameOf = (id: string) => fields.find(({field_id}) => field_id === id)?.placeholder ?? '';
  const lines = html.replace(FIELD, (_, id) => escapeHtml(nameOf(id))).split(END_OF_LINE);
  return lines.map(textOfHtml).find(Boolean) ?? '';
}
