import type {RawRecord} from './RawRecord';

/** How one field of an entity follows the server's record. */
export type Field<T> = {
  /** What an incoming value must be to replace the one held. */
  readonly takes: 'anything' | 'filled' | 'present' | 'notNull' | 'truthy' | 'boolean' | 'nothing';
  /** Path of camelCase names in the server's record; without it the field's own name. */
  readonly from?: string;
  /** False refuses a value, and the field keeps the one held. */
  readonly only?: (source: never) => boolean;
  /** Converts the server's value when somebody reads the field. */
  readonly as?: (source: never) => T;
  /** Runs at once: records of other kinds are also found through their own managers. */
  readonly upsert?: (source: never) => T;
  readonly initially?: T;
};

type Options<T> = Pick<Field<T>, 'from' | 'as' | 'only'>;
type Rule = {
  <T>(options: Options<T> & {initially: T}): Field<T>;
  <T>(options?: Options<T>): Field<T | undefined>;
};

const rule = (takes: Field<unknown>['takes']) => ((options: object) => ({takes, ...options})) as Rule;

/** Set by every update: a record without the key empties the field. */
export const always = rule('anything') as <T>(options?: Options<T>) => Field<T>;
/** Set by every update: without the key, and for null and an empty text, the field takes the fallback. */
export const alwaysOr = <T>(initially: T, from?: string): Field<T> => ({takes: 'filled', initially, from});
/** Set whenever the record has the key, null included. */
export const whenPresent = rule('present');
export const whenNotNull = rule('notNull');
/** For kinds that are also updated by fragments without an id. */
export const ownId = whenNotNull as () => Field<string>;
export const whenTruthy = rule('truthy');
export const whenBoolean = rule('boolean') as (options?: Options<boolean>) => Field<boolean | undefined>;
/** Code sets it; the server's record has no value of its own for it. */
export const derived = rule('nothing');

type Manager = () => {
  createOrUpdateEntityNew(id: undefined, raw: RawRecord): unknown;
  createOrUpdateEntitiesNew(raws: readonly RawRecord[]): unknown;
};

/** A record of another kind, which that kind's manager keeps. */
export const one = <E>(manager: Manager, options?: {from: string}) =>
  ({
    takes: 'truthy',
    upsert: (raw: RawRecord) => manager().createOrUpdateEntityNew(undefined, raw),
    ...options,
  }) as Field<E | undefined>;

/** Records of another kind. The new list replaces the old one. */
export const many = <E>(manager: Manager, options?: {from: string}) =>
  ({
    takes: 'truthy',
    upsert: (raws: readonly RawRecord[]) => manager().createOrUpdateEntitiesNew(raws),
    ...options,
  }) as Field<E[] | undefined>;

type PartManager = () => {
  createOrUpdateEntityWithNoId(raw: RawRecord): unknown;
  createOrUpdateEntitiesWithNoId(raws: readonly RawRecord[]): unknown;
};

/** A record without an id of its own: nobody but its owner holds it. Rules that take null let it empty the field. */
export const part = <E>(manager: PartManager, when: Rule = whenTruthy) =>
  when({
    as: (raw?: RawRecord | null) => (raw ? manager().createOrUpdateEntityWithNoId(raw) : undefined),
  }) as Field<E | undefined>;

export const parts = <E>(manager: PartManager) =>
  whenTruthy({as: (raws: RawRecord[]) => manager().createOrUpdateEntitiesWithNoId(raws)}) as Field<E[] | undefined>;
