/*
 * Copies server records into the app's records and checks records, both guided by a schema. Each
 * way first brings the schema's fields into one form with `fieldsOf` and then handles the
 * primitive types; fields of other types are neither copied nor reported. Copying doesn't
 * validate, so a caller that needs a valid record has to check it as well.
 */
import {DateFormats} from './DateFormats';
import {formatWithPattern} from './date/formatWithPattern';
import {type DateLike, parseDate} from './date/parseDate';
import {Log} from './Log';
import {toSnakeCase} from './toSnakeCase';
import {withInstance} from './withInstance';

type Row = Record<string, unknown>;

interface SchemaField {
  type: string;
  optional?: boolean;
  default?: unknown;
  objectType?: string;
}

/** Describes the fields of a record. A field is optional if its type ends with "?". */
export interface Schema {
  name: string;
  primaryKey?: string;
  /**
   * Either a list, or an object by field name, where a plain type will do: {likesCount: 'int'}.
   */
  properties: (SchemaField & {name: string})[] | Record<string, string | SchemaField>;
}

const fits: Record<string, (value: unknown) => boolean> = {
  bool: value => typeof value === 'boolean',
  int: value => typeof value === 'number',
  float: value => typeof value === 'number',
  double: value => typeof value === 'number',
  string: value => typeof value === 'string',
  date: value => value instanceof Date,
};

const fromText: Record<string, (text: string) => unknown> = {
  // Only the exact text 'true' gives true; 'True' and '1' give false.
  bool: text => text === 'true',
  // Cuts off decimals, so '12.7' gives 12. Text that doesn't start with a number gives NaN.
  int: text => Number.parseInt(text, 10),
  float: Number.parseFloat,
  double: Number.parseFloat,
  date: parseDate,
};

const baseType = (type: string) => type.replace('?', '');

const fieldsOf = ({properties}: Schema) =>
  Array.isArray(properties)
    ? properties
    : Object.entries(properties).map(([name, field]) => ({
        name,
        ...(typeof field === 'string' ? {type: field, optional: undefined} : field),
      }));

/**
 * `Object.hasOwn` keeps inherited names such as 'toString' from passing as types.
 */
const isPrimitiveType = (type: string) => Object.hasOwn(fits, baseType(type));

function isValidValue(type: string, value: unknown, optional = false) {
  // For an optional field each falsy value is valid, so 0 or false passes whatever the type.
  if ((optional || type.endsWith('?')) && !value) return true;
  return isPrimitiveType(type) && fits[baseType(type)](value);
}

/**
 * The type is looked up as written, "?" included. A 'date?' therefore matches no entry, and its
 * text stays text.
 */
function convertToProperType(value: unknown, type: string): unknown {
  // Without this exception, null would become the text 'null'.
  if (type === 'string') return value === null || value === undefined ? value : String(value);
  if (type === 'bool' && typeof value === 'number') return value !== 0;
  return typeof value === 'string' && Object.hasOwn(fromText, type) ? fromText[type](value) : value;
}

export const DBUtils = withInstance({
  validateObjectSchema(record: Row, schema?: Schema | null) {
    const error = 'validateObjectSchema Error:';
    if (!schema) {
      Log.log(`${error} Realm schema is null/undefined`);
      return false;
    }
    if (!schema.properties) {
      Log.log(`${error} Realm schema has no properties`, schema.name);
      return false;
    }
    // Collects the faults of all fields before it logs them, so the first doesn't hide the others.
    const faults = fieldsOf(schema).flatMap(({name, type, optional}) => {
      if (typeof type !== 'string') return [[`Realm schema entry has unexpected format. ${schema.name}, ${name}`]];
      if (!isPrimitiveType(type) || isValidValue(type, record[name], optional)) return [];
      return [['Bad value for realm type', schema.name, name, type, record[name], optional === true, record.id]];
    });
    for (const [text, ...facts] of faults) Log.log(`${error} ${text}`, ...facts);
    return faults.length === 0;
  },

  /** Today as text, such as "2024-03-05". */
  toZeroTime: () => formatWithPattern(new Date(), DateFormats.DATE_FORMAT),

  isPrimitiveType,
  isValidValue,
  convertToProperType,

  /** Copies the primitive fields of a server record, whose keys are in snake_case, to `target`. */
  createObjectFromScheme<Target extends object>(raw: Row, schema: Schema, target = {} as Target): Target {
    const filled = target as Row;
    for (const {name, type} of fieldsOf(schema)) {
      // A primary key that the target already has stays, so an update doesn't change which record
      // it is.
      if (!isPrimitiveType(type) || (name === schema.primaryKey && filled[name])) continue;
      // `createdAt` is read from `created_at`, but the server's name for `id` is `_id`.
      const serverKey = name === 'id' ? '_id' : toSnakeCase(name);
      // A key that is absent leaves the target's value alone, while an explicit null replaces it.
      if (Object.hasOwn(raw, serverKey)) filled[name] = convertToProperType(raw[serverKey], type);
    }
    return target;
  },

  updateDate(target: Row, name: string, value?: DateLike | null) {
    // Without a value the old date stays, so this can't clear one.
    if (value) target[name] = parseDate(value);
  },

  getItemsByIds<Item extends {id: string}>(ids: string[] | null | undefined, items: Item[]) {
    // A set of null or undefined is empty, which gives []. The result has the order of `items`,
    // and a repeated id doesn't repeat its item.
    const wanted = new Set(ids);
    return wanted.size ? items.filter(({id}) => wanted.has(id)) : [];
  },

  getItemById: <Item extends {id: string}>(id: string, items?: Item[] | null) => items?.find(item => item.id === id),
});
