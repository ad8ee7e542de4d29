import {toCamelCase} from '@/core/toCamelCase';
import type {Field} from './fields';
import {isSame} from './isSame';
import type {RawRecord} from './RawRecord';
import {readRaw} from './readRaw';
import {Unread} from './Unread';

type Values = Record<string, unknown>;
type Row = Field<unknown> & {name: string; from: string; rest: string};

/**
 * The fields of an entity, by their keys in the server's record. An update looks only at the keys that the record
 * contains, except for fields that every update sets.
 */
export class FieldTable {
  /** The names of all fields that don't contain entities with their own managers. */
  readonly ownNames: readonly string[];
  private id?: Row;
  private readonly always: Row[] = [];
  private readonly plain = new RowsByKey();
  private readonly related = new RowsByKey();

  constructor(fields: Record<string, Field<unknown>>) {
    this.ownNames = Object.keys(fields).filter(name => !fields[name].upsert);
    for (const [name, field] of Object.entries(fields)) {
      const from = field.from ?? name;
      const [key, ...rest] = from.split('.');
      const row = {...field, name, from, rest: rest.join('.')};

      if (name === 'id') this.id = row;
      else if (field.upsert) this.related.add(key, row);
      else if (field.takes === 'anything' || field.takes === 'filled') this.always.push(row);
      else if (field.takes !== 'nothing') this.plain.add(key, row);
    }
  }

  /** Also creates or updates the related entities. Returns whether one of the fields has changed. */
  relate(raw: RawRecord, values: Values) {
    if (this.id) put(this.id, raw._id ?? raw.id, values);
    return this.related.apply(raw, values, putRelated);
  }

  /** Sets all fields except the id and related entities. Returns whether one of the fields has changed. */
  copy(raw: RawRecord, values: Values) {
    let hasChanged = false;
    for (const row of this.always) {
      if (put(row, readRaw(raw, row.from), values)) hasChanged = true;
    }
    return this.plain.apply(raw, values, put) || hasChanged;
  }
}

const NONE: Row[] = [];

class RowsByKey {
  private readonly rows = new Map<string, Row[]>();

  add(key: string, row: Row) {
    this.rows.set(key, [...(this.rows.get(key) ?? []), row]);
  }

  apply(raw: RawRecord, values: Values, use: typeof put) {
    let hasChanged = false;
    if (!this.rows.size) return hasChanged;
    for (const key in raw) {
      for (const row of this.fedBy(key)) {
        if (use(row, row.rest ? readRaw(raw[key], row.rest) : raw[key], values)) hasChanged = true;
      }
    }
    return hasChanged;
  }

  private fedBy(key: string) {
    let rows = this.rows.get(key);
    if (!rows) {
      rows = this.rows.get(toCamelCase(key)) ?? NONE;
      this.rows.set(key, rows);
    }
    return rows;
  }
}

function putRelated(row: Row, source: unknown, values: Values) {
  const child = source ? row.upsert?.(source as never) : undefined;
  const held = values[row.name];
  if (!child || isSame(child, held)) return false;
  values[row.name] = child;
  return true;
}

function put(row: Row, source: unknown, values: Values) {
  if (!isTaken(row.takes, source) || row.only?.(source as never) === false) return false;
  const held = values[row.name];

  if (row.as) {
    if (held instanceof Unread && isSame(held.source, source)) return false;
    values[row.name] = new Unread(source, row.as);
    return true;
  }
  const value = row.takes === 'filled' && (source === null || source === '') ? undefined : source;
  if (isSame(value, held)) return false;
  values[row.name] = value;
  return true;
}

function isTaken(takes: Row['takes'], source: unknown) {
  switch (takes) {
    case 'truthy':
      return Boolean(source);
    case 'notNull':
      return source !== null && source !== undefined;
    case 'present':
      return source !== undefined;
    case 'boolean':
      return typeof source === 'boolean';
    default:
      return true;
  }
}
