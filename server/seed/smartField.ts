import type {SmartField} from '../page/reports/contractFields';

/** A field in a smart file's contract. It shows a property of the project, client or company, or the member's text. */
export const smartField = (
  field_id: string,
  placeholder: string,
  category: 'project' | 'client' | 'company' | 'custom',
  property: string,
  fill_type: SmartField['fill_type'] = 'client_optional',
): SmartField => ({
  type: 'field',
  field_id,
  name: category === 'custom' ? `CUSTOM:${placeholder}` : property + category + category,
  placeholder,
  default_value: '',
  fill_type,
  category,
  data_source_type: category,
  data_source_property: property,
});
