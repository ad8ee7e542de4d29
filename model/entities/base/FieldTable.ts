import {toCamelCase} from '@/core/toCamelCase';
import type {Field} from './fields';
import type {RawRecord} from './RawRecord';
import {readRaw} from './readRaw';
import {Unread} from './Unread';

export type Fields = Record<string, Field<unknown>>;
type Row = Field<unknown> & {name: string; rest?: string};

/** The fields of one kind, arranged by the server key that feeds them: an update costs what the record carries. */
export class FieldTable {
  private readonly always: Row[] = [];
  private readonly byKey = new Map<string, Row[]>();

  constructor(fields: Fields) {
    for (const [name, field] of Object.entries(fields)) {
      const [key, ...rest] = (field.from ?? name).split('.');
      const row = {...field, name, rest: rest.join('.')};
      if (field.takes === 'anything' || field.takes === 'filled') this.always.push(row);
      else if (field.takes !== 'nothing') this.byKey.set(key, [...(this.byKey.get(key) ?? []), row]);
    }
  }

  /** Lays a record over the values held; true when that changed one of them. */
  copy(raw: RawRecord, values: Record<string, unknown>) {
    let hasChanged = false;
    for (const row of this.always) {
      if (put(row, readRaw(raw, row.from ?? row.name), values)) hasChanged = true;
    }
    for (const key in raw) {
      for (const row of this.byKey.get(toCamelCase(key)) ?? NONE) {
        if (put(row, row.rest ? readRaw(raw[key], row.rest) : raw[key], values)) hasChanged = true;
      }
    }
    return hasChanged;
  }
}

const NONE: Row[] = [];

function put(row: Row, source: unknown, values: Record<string, unknown>) {
  if (!isTaken(row.takes, source)) return false;
  const held = values[row.name];

  if (row.as) {
    if (held instanceof Unread && held.source === source) return false;
    values[row.name] = new Unread(source, row.as);
    return true;
  }

  const value = row.upsert ? row.upsert(source as never) : row.takes === 'filled' ? filled(source) : source;
  if (value === held || (row.upsert && (!value || haveSameItems(value, held)))) return false;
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

const filled = (source: unknown) => (source === null || source === '' ? undefined : source);

const haveSameItems = (a: unknown, b: unknown) =>
  Array.isArray(a) && Array.isArray(b) && a.length === b.length && a.every((item, index) => item === b[index]);
