import {type FieldSettings, readFieldKey, writeFieldKey} from './fieldKey';

/** A field as the page posts and takes it. */
export interface FieldRecord {
  /** The key with all its settings. */
  field_name?: string;
  field_value?: string;
}

export interface FieldChoice {
  /** The key of the chosen entry. */
  fieldName: string;
  fieldValue: string;
  title: string;
  category: string;
  fieldQnDataType: string;
  fieldRequired: boolean;
}

/** Who fills a field in, in the order of the tabs. */
export const FILLED_BY = [
  {title: 'Can edit', fieldQnDataType: 'client_field', fieldRequired: false},
  {title: 'Must fill', fieldQnDataType: 'client_field', fieldRequired: true},
  {title: "Can't edit", fieldQnDataType: 'vendor_field', fieldRequired: true},
] as const;

export const CANT_EDIT = 2;

/** A field of a contract while the member edits it. */
export class InputField {
  private readonly settings: FieldSettings;
  private value?: string;

  constructor({field_name, field_value}: FieldRecord) {
    this.settings = readFieldKey(field_name);
    this.value = field_value;
  }

  getValue() {
    return this.value ?? '';
  }

  getFieldName(): ReadonlyMap<string, string> {
    return this.settings;
  }

  /** The place in `FILLED_BY`. */
  filledBy() {
    if (this.settings.get('field_qn_data_type') === 'vendor_field') return CANT_EDIT;
    return this.settings.get('field_required') === 'true' ? 1 : 0;
  }

  updateFieldDataType({fieldQnDataType, fieldRequired}: {fieldQnDataType: string; fieldRequired: boolean}) {
    this.settings.set('field_qn_data_type', fieldQnDataType);
    this.settings.set('field_required', String(fieldRequired));
  }

  type(value: string) {
    this.setValue(value);
    this.settings.set('field_changed', 'true');
  }

  /** The rights are those that the member has read beside the entry, whatever its key says. */
  choose(choice: FieldChoice) {
    for (const [key, value] of readFieldKey(choice.fieldName)) this.settings.set(key, value);
    this.setValue(choice.fieldValue);
    this.settings.set('name', choice.title);
    this.settings.set('category', choice.category);
    this.updateFieldDataType(choice);
  }

  private setValue(value: string) {
    this.value = value;
    this.settings.set('defaultValue', value);
  }

  /** Nothing for a field without settings: the page would not know it. */
  getJsonMetadata() {
    const field_name = writeFieldKey(this.settings);
    return field_name ? {field_value: this.value, field_name} : undefined;
  }
}
