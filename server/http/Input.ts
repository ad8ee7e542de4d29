/*
 * Turns the query and body of a request into one record and reads typed values from it. inputOf
 * checks and merges the two, and an Input wraps the result. Its methods convert what can be
 * converted, such as numbers sent as text, and answer anything else with a 400 error. Nested
 * records get the same checks through within.
 */
import {withoutHalfEmoji} from '../storage/withoutHalfEmoji';
import {badRequest} from './HttpError';

export type Json = Record<string, unknown>;

/**
 * Also true for arrays. Null needs its own check, because its typeof is "object".
 */
const isObject = (value: unknown) => typeof value === 'object' && value !== null;

const isJson = (value: unknown): value is Json => isObject(value) && !Array.isArray(value);

/** SQLite can't read JSON with more than a thousand levels. No screen sends even a hundred. */
const MAX_LEVELS = 100;

/**
 * Arrays count as levels, too. {a: {b: 1}} has two: it is deeper than 1 but not than 2. The search
 * stops as soon as the levels are used up, so a very deep body can't exhaust the stack here.
 */
const isDeeperThan = (levels: number, value: unknown): boolean =>
  isObject(value) && (levels === 0 || Object.values(value as object).some(part => isDeeperThan(levels - 1, part)));

/** Each method throws a "bad request" error if the value has the wrong type. */
export class Input {
  constructor(readonly all: Json) {}

  /**
   * A null counts as sent, which is how a request clears a value.
   */
  has(key: string) {
    return this.all[key] !== undefined;
  }

  text(key: string): string {
    // Text of nothing but spaces counts as missing.
    const text = this.textOr(key, '').trim();
    if (!text) throw badRequest(`"${key}" is missing.`);
    return text;
  }

  /**
   * The fallback replaces only a missing value or null. Empty text is returned as it is, so
   * callers that want a default for it add their own ||.
   */
  textOr<Fallback extends string | null | undefined>(key: string, fallback: Fallback): string | Fallback {
    const value = this.all[key];
    if (value === undefined || value === null) return fallback;
    if (typeof value === 'string') return value;
    if (typeof value === 'number') return String(value);
    throw badRequest(`"${key}" has to be a text.`);
  }

  /** Accepts numbers as text, too: all values in a query are text, and so are some in bodies. */
  number(key: string, fallback?: number): number {
    const value = this.all[key];
    // Empty text has to be caught here, because Number('') is 0.
    const isMissing = value === undefined || value === null || value === '';
    if (isMissing && fallback !== undefined) return fallback;
    const number = typeof value === 'string' || typeof value === 'number' ? Number(value) : Number.NaN;
    // Written as a negated <= because comparisons with NaN are false: this way NaN is refused
    // along with infinite and overly large numbers.
    if (isMissing || !(Math.abs(number) <= Number.MAX_SAFE_INTEGER)) throw badRequest(`"${key}" has to be a number.`);
    return number;
  }

  /** A number that can't be negative, such as a price. */
  amount(key: string, fallback?: number): number {
    const amount = this.number(key, fallback);
    if (amount < 0) throw badRequest(`"${key}" cannot be below 0.`);
    return amount;
  }

  oneOf<Choice extends string>(key: string, choices: readonly Choice[]): Choice {
    const choice = choices.find(candidate => candidate === this.all[key]);
    if (choice === undefined) throw badRequest(`"${key}" has to be one of ${choices.join(', ')}.`);
    return choice;
  }

  /**
   * With pages from 1, page 3 and size 30 give the offset (3 - 1) * 30 = 60; with first = 0 it is
   * 90. Fractions are rounded down, and out-of-range values are moved into range instead of
   * refused, with a size from 1 to 200.
   */
  page(pageKey = 'page', sizeKey = 'perPage', {first = 1, size = 20} = {}) {
    const page = Math.max(first, Math.floor(this.number(pageKey, first)));
    const limit = Math.min(200, Math.max(1, Math.floor(this.number(sizeKey, size))));
    return {page, limit, offset: (page - first) * limit};
  }

  flag(key: string, fallback = false): boolean {
    const value = this.all[key];
    if (value === undefined || value === null || value === '') return fallback;
    if (value === true || value === 'true' || value === 1 || value === '1') return true;
    if (value === false || value === 'false' || value === 0 || value === '0') return false;
    throw badRequest(`"${key}" has to be true or false.`);
  }

  /** A list of texts, sent as an array or as one text with commas. */
  texts(key: string): string[] {
    const value = this.all[key] ?? [];
    const list = typeof value === 'string' ? value.split(',') : value;
    if (!Array.isArray(list) || list.some(isObject)) throw badRequest(`"${key}" has to be a list of texts.`);
    // Empty parts are dropped after the conversion to text: "a,,b" gives a and b, while the number
    // 0 stays as "0".
    return list.map(String).filter(Boolean);
  }

  list(key: string): Json[] {
    const value = this.all[key] ?? [];
    if (!Array.isArray(value) || !value.every(isJson)) throw badRequest(`"${key}" has to be a list of records.`);
    return value;
  }

  record(key: string): Json {
    const value = this.all[key] ?? {};
    if (!isJson(value)) throw badRequest(`"${key}" has to be a record.`);
    return value;
  }

  /** A place as [longitude, latitude]. */
  coordinates(key: string): [number, number] {
    const value = this.all[key];
    // Number.isFinite doesn't convert, so coordinates sent as text are refused.
    const isPlace = Array.isArray(value) && value.length === 2 && value.every(Number.isFinite);
    if (!isPlace) throw badRequest(`"${key}" has to be a longitude and a latitude.`);
    return value as [number, number];
  }

  /**
   * Returns a new Input and leaves this one unchanged.
   */
  with(more: Json) {
    return new Input({...this.all, ...more});
  }

  within(key: string) {
    return new Input(this.record(key));
  }

  /** Those of the named texts that the request contains. The value null clears a text. */
  changes<Key extends string>(...keys: Key[]): Partial<Record<Key, string>> {
    const sent = keys.filter(key => this.has(key)).map(key => [key, this.textOr(key, null)]);
    return Object.fromEntries(sent);
  }
}

export function inputOf(query: Record<string, string[]>, body: unknown) {
  if (!isJson(body)) throw badRequest('The body has to be a JSON record.');
  // Checked before the body is processed further or stored.
  if (isDeeperThan(MAX_LEVELS, body)) throw badRequest('The body has too many levels.');
  // A key such as "filters[]" loses its brackets and keeps all its values as a list. Any other key
  // that is repeated keeps only its last value.
  const values = Object.entries(query).map(([key, list]) =>
    key.endsWith('[]') ? [key.slice(0, -2), list] : [key, list.at(-1)],
  );
  // The body comes last, so its value wins if the query has the same key.
  return {...Object.fromEntries(values), ...withoutHalfEmoji(body)};
}
