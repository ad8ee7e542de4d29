import {groupBy, maxBy, unescape as unescapeHtml} from 'es-toolkit';
import {revisionOf, smartFiles} from '../../records/smartFiles';
import {blankField, FILL_TYPES, fieldOptions, fieldsIn, type SmartField, wordsIn} from '../reports/contractFields';
import {blockIn} from './blockTree';
import type {Edit} from './Edit';

const FIELD = /data-field="([^"]+)"/g;

const isRequired = {fill_type: 'vendor_required'} as const;

function fieldsOfCompany({records, file: {company_id}}: Edit, ids: Set<string>) {
  const found: SmartField[] = [];
  for (const file of records.each(smartFiles, {company_id})) {
    const blocks = [...file.blocks, ...revisionOf(file, true).blocks];
    found.push(...blocks.flatMap(fieldsIn).filter(({field_id}) => ids.has(field_id)));
  }
  return found;
}

/** The value isn't copied, because it was written for another project. */
function copyOf(held: SmartField[], options: ReturnType<typeof fieldOptions>): SmartField {
  const {value, ...strictest} = maxBy(held, ({fill_type}) => FILL_TYPES.indexOf(fill_type)) as SmartField;
  const field = {...strictest, default_value: ''};
  const isGap = held.some(({default_value}) => default_value) && !wordsIn(field, options);
  return {...field, ...(isGap && isRequired)};
}

/**
 * Text that is copied from another contract contains the ids of its fields, but not their definitions. This looks them
 * up in the company's other files. Files of the same template can use one id for different things: then the member has
 * to define the field again.
 */
export function addCopiedFields(edit: Edit) {
  const text = blockIn(edit.revision, edit.input.text('blockId'));
  if (text?.type !== 'contract_html_block') return;
  const known = fieldsIn(text).map(({field_id}) => field_id);
  const ids = new Set([...String(text.content?.html).matchAll(FIELD)].map(([, id]) => unescapeHtml(id)));
  for (const id of known) ids.delete(id);
  if (!ids.size) return;

  const held = groupBy(fieldsOfCompany(edit, ids), ({field_id}) => field_id);
  const options = fieldOptions(edit);
  const copied = [...ids].map(id => {
    const isClear = Object.hasOwn(held, id) && held[id].every(({name}) => name === held[id][0].name);
    return isClear ? copyOf(held[id], options) : {...blankField(id), ...isRequired};
  });
  text.content = {...text.content, fields: [...fieldsIn(text), ...copied]};
}
