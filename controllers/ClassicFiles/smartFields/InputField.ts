import {type FieldSettings, readFieldKey, writeFieldKey} from './fieldKey';

/** A contract field in the format of the web page that shows the contract. */
export interface FieldRecord {
  /** Not only a name, but all settings of the field: see `readFieldKey`. */
  field_name?: string;
  field_value?: string;
}

export interface FieldChoice {
  /** The settings of the chosen entry: see `readFieldKey`. */
  fieldName: string;
  fieldValue: string;
  title: string;
  category: string;
  fieldQnDataType: string;
  fieldRequired: boolean;
}

/** What clients can do with a field, in the order of the tabs. */
export const FILLED_BY = [
  {title: 'Can edit', fieldQnDataType: 'client_field', fieldRequired: false},
  {title: 'Must fill', fieldQnDataType: 'client_field', fieldRequired: true},
  {title: "Can't edit", fieldQnDataType: 'vendor_field', fieldRequired: true},
] as const;

export const CANT_EDIT = 2;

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

  /** The index in `FILLED_BY`. */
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

  /**
   * Fills the field with the chosen entry. What clients can do with the field comes from `choice`, which the member has
   * seen: the settings in `fieldName` may say something else.
   */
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

  /** Returns `undefined` for a field without settings, as the web page could not identify it. */
  getJsonMetadata() {
    const field_name = writeFieldKey(this.settings);
    return field_name ? {field_value: this.value, field_name} : undefined;
  }
}
