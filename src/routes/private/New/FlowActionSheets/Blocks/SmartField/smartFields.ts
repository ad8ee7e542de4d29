/** One of the values that a contract field can show, such as the client's name. The web page sends the list of them. */
export interface SmartFieldEntry {
  readonly label?: string;
  readonly value?: string;
  readonly initialValue?: string;
  readonly name?: string;
  readonly default_value?: string;
  readonly placeholder?: string;
  /** "custom" if the member has named the field. */
  readonly category?: string;
  readonly data_source_type?: string;
  readonly data_source_property?: string;
}

const CUSTOM_PREFIX = 'CUSTOM:';

/** The field of a contract that the member has tapped, as the web page reports it. */
export interface SmartField extends SmartFieldEntry {
  readonly blockId: string;
  readonly field_id: string;
  readonly fill_type?: string;
  readonly smartFieldList?: readonly SmartFieldEntry[];
}

export interface FieldChange {
  paramName: string;
  newValue: unknown;
}

const toChanges = (values: object): FieldChange[] =>
  Object.entries(values).map(([paramName, newValue]) => ({paramName, newValue}));

const plainText = (html: string) =>
  html
    .replace(/<[^>]*>/g, '')
    .replaceAll('&nbsp;', ' ')
    .trim();

/** The labels from the web page may contain HTML tags, which are removed here. */
export const choicesOf = ({smartFieldList = []}: SmartField): SmartFieldEntry[] =>
  smartFieldList.map(entry => (entry.label ? {...entry, label: plainText(entry.label)} : entry));

/** The web page uses the same key to find the value of a field. */
const keyOf = ({data_source_property, data_source_type, category}: SmartFieldEntry) =>
  `${data_source_property}${data_source_type}${category}`;

const withPrefix = (label = '') => (!label || label.includes(CUSTOM_PREFIX) ? label : CUSTOM_PREFIX + label);
const withoutPrefix = (name = '') => name.slice(name.includes(CUSTOM_PREFIX) ? name.indexOf(CUSTOM_PREFIX) + 7 : 0);

export function shownField(field: SmartField) {
  const entry = choicesOf(field).find(choice => keyOf(choice) === field.name);
  return {
    name: withoutPrefix(entry?.label || field.name || field.placeholder),
    value: entry?.initialValue || field.initialValue || field.default_value || '',
  };
}

export function customChoice({
  name,
  default_value,
  data_source_type,
  data_source_property,
  placeholder,
}: SmartFieldEntry) {
  const label = withoutPrefix(name);
  const source = {data_source_type, data_source_property, placeholder};
  return {...source, label, name: label, category: 'custom', value: default_value, default_value};
}

export const customChoiceOf = (field: SmartField) =>
  field.name?.includes(CUSTOM_PREFIX) ? customChoice(field) : undefined;

/** The web page applies the changes in this order. */
export const pickedChanges = (entry: SmartFieldEntry) =>
  toChanges({
    name: entry.category === 'custom' ? withPrefix(entry.label) : keyOf(entry),
    default_value: entry.value,
    placeholder: entry.label,
    data_source_property: entry.label,
    data_source_type: entry.data_source_type,
    category: entry.category,
  });

export const createdChanges = (label: string) =>
  pickedChanges({label, value: '', data_source_type: 'custom', category: 'custom'});
