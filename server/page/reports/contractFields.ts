import {escapeHtml} from '../../http/escapeHtml';
import {smartFieldsOf} from '../../records/smartFields';
import type {Block, Revision} from '../../records/smartFiles';
import {blockIn} from '../editing/blockTree';
import type {Shown} from '../editing/Edit';
import {UNNAMED_FIELD} from '../unnamedField';

/** Who fills in a field. Each type leaves clients less freedom than the one before. */
export const FILL_TYPES = ['client_optional', 'client_required', 'vendor_required'] as const;

/** A field in a contract's text. It shows known data, or what a member or client types. */
export type SmartField = {
  type: 'field';
  field_id: string;
  /** The option that the field shows, or "CUSTOM:" and a name that the member has chosen. */
  name: string;
  placeholder: string;
  default_value: string;
  fill_type: (typeof FILL_TYPES)[number];
  category: string;
  data_source_type: string;
  data_source_property: string;
  /** What a client has typed instead. */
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

/** Fields that were deleted from the text are still stored, because they can come back. */
export const fieldsShownIn = (text: Block) =>
  fieldsIn(text).filter(({field_id}) => String(text.content?.html).includes(`data-field="${escapeHtml(field_id)}"`));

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

export const wordsIn = (field: SmartField, options: ReturnType<typeof fieldOptions>) =>
  field.value || field.default_value || options.find(({name}) => name === field.name)?.value || '';
