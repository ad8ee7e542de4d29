import {escapeHtml} from '../../http/escapeHtml';
import {smartFieldsOf} from '../../records/smartFields';
import type {Block, Revision} from '../../records/smartFiles';
import {blockIn} from '../editing/blockTree';
import type {Shown} from '../editing/Edit';
import {UNNAMED_FIELD} from '../unnamedField';

/** Who fills a field in. Each leaves less to clients than the one before. */
export const FILL_TYPES = ['client_optional', 'client_required', 'vendor_required'] as const;

/** A place in a contract's text that is filled with something known, or by somebody. */
export type SmartField = {
  type: 'field';
  field_id: string;
  /** The entry that it stands for, or "CUSTOM:" and the member's own name for it. */
  name: string;
  placeholder: string;
  default_value: string;
  fill_type: (typeof FILL_TYPES)[number];
  category: string;
  data_source_type: string;
  data_source_property: string;
  /** What the client has written instead. */
  value?: string;
};

export const blankField = (field_id: string): SmartField => ({
  type: 'field',
  field_id,
  name: '',
  placeholder: UNNAMED_FIELD,
  default_value: '',
  fill_type: 'client_optional',
  category: 'custom',
  data_source_type: 'custom',
  data_source_property: '',
});

export const textsOf = (revision: Revision, {children}: Block) =>
  children.flatMap(id => blockIn(revision, id) ?? []).filter(({type}) => type === 'contract_html_block');

export const fieldsIn = ({content}: Block) => (content?.fields ?? []) as SmartField[];

/** The text keeps a field that was deleted from it, as it can come back. Nobody can fill it in meanwhile. */
export const fieldsShownIn = (text: Block) =>
  fieldsIn(text).filter(({field_id}) => String(text.content?.html).includes(`data-field="${escapeHtml(field_id)}"`));

/** What a field can stand for, with the values that these things have now. */
export const fieldOptions = ({records, file, revision}: Shown) =>
  smartFieldsOf(records, file, revision).map(option => ({
    ...option,
    initialValue: option.value,
    name:
      option.category === 'custom'
        ? `CUSTOM:${option.label}`
        : option.data_source_property + option.data_source_type + option.category,
    default_value: '',
    placeholder: option.label,
  }));

/** What stands in a field now: the client's words, the member's, or what it is filled with by itself. */
export const wordsIn = (field: SmartField, options: ReturnType<typeof fieldOptions>) =>
  field.value || field.default_value || options.find(({name}) => name === field.name)?.value || '';
