/** What a field of a contract can stand for, as the page lists it. */
export interface SmartFieldEntry {
  readonly label?: string;
  readonly value?: string;
  readonly initialValue?: string;
  readonly name?: string;
  readonly default_value?: string;
  readonly placeholder?: string;
  /** "custom": the member has named it. */
  readonly category?: string;
  readonly data_source_type?: string;
  readonly data_source_property?: string;
}

/** Stands before the name that a member gave to a field. */
const CUSTOM_PREFIX = 'CUSTOM:';

/** A field of a contract, as the page reports the tapped one. */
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

/** Labels may carry markup. */
export const choicesOf = ({smartFieldList = []}: SmartField): SmartFieldEntry[] =>
  smartFieldList.map(entry => (entry.label ? {...entry, label: plainText(entry.label)} : entry));

/** By which the page, too, finds what a field stands for. */
const keyOf = ({data_source_property, data_source_type, category}: SmartFieldEntry) =>
  `${data_source_property}${data_source_type}${category}`;

const withPrefix = (label = '') => (!label || label.includes(CUSTOM_PREFIX) ? label : CUSTOM_PREFIX + label);
const withoutPrefix = (name = '') => name.slice(name.includes(CUSTOM_PREFIX) ? name.indexOf(CUSTOM_PREFIX) + 7 : 0);

/** What the sheet shows of a field that was tapped. */
export function shownField(field: SmartField) {
  const entry = choicesOf(field).find(choice => keyOf(choice) === field.name);
  return {
    name: withoutPrefix(entry?.label || field.name || field.placeholder),
    value: entry?.initialValue || field.initialValue || field.default_value || '',
  };
}

/** The member's own field as one of the choices. */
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

/** The page makes the changes in this order. */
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
