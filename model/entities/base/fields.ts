import type {RawRecord} from './RawRecord';

/** How a field of an entity is updated from the server's record. */
export type Field<T> = {
  /** Which new values replace the current one. */
  readonly takes: 'anything' | 'filled' | 'present' | 'notNull' | 'truthy' | 'boolean' | 'nothing';
  /** The path of the value in the server's record, in camelCase. By default, this is the name of the field. */
  readonly from?: string;
  /** Returns false for a value that must not replace the current one. */
  readonly only?: (source: never) => boolean;
  /** Converts the server's value when the field is read. */
  readonly as?: (source: never) => T;
  /**
   * Creates or updates the entity in this field. Runs at each update, because the entity can also be found through its
   * own manager.
   */
  readonly upsert?: (source: never) => T;
  readonly initially?: T;
};

type Options<T> = Pick<Field<T>, 'from' | 'as' | 'only'>;
type Rule = {
  <T>(options: Options<T> & {initially: T}): Field<T>;
  <T>(options?: Options<T>): Field<T | undefined>;
};

const rule = (takes: Field<unknown>['takes']) => ((options: object) => ({takes, ...options})) as Rule;

/** Every update sets the field. If the record doesn't have the key, the field becomes undefined. */
export const always = rule('anything') as <T>(options?: Options<T>) => Field<T>;
/** Every update sets the field. If the key is missing, null or an empty text, the field returns `initially`. */
export const alwaysOr = <T>(initially: T, from?: string): Field<T> => ({takes: 'filled', initially, from});
/** Set if the record has the key, even if the value is null. */
export const whenPresent = rule('present');
export const whenNotNull = rule('notNull');
/** For entities that are also updated by records without an id. */
export const ownId = whenNotNull as () => Field<string>;
export const whenTruthy = rule('truthy');
export const whenBoolean = rule('boolean') as (options?: Options<boolean>) => Field<boolean | undefined>;
/** Not set from the record, but by code, for example in `derive`. */
export const derived = rule('nothing');

type Manager = () => {
  createOrUpdateEntityNew(id: undefined, raw: RawRecord): unknown;
  createOrUpdateEntitiesNew(raws: readonly RawRecord[]): unknown;
};

/** A related entity, which its own manager stores. */
export const one = <E>(manager: Manager, options?: {from: string}) =>
  ({
    takes: 'truthy',
    upsert: (raw: RawRecord) => manager().createOrUpdateEntityNew(undefined, raw),
    ...options,
  }) as Field<E | undefined>;

/** Related entities, which their own manager stores. A new list replaces the old one. */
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

/** An entity without an id, which is only stored in its parent. If `when` accepts null, null clears the field. */
export const part = <E>(manager: PartManager, when: Rule = whenTruthy) =>
  when({
    as: (raw?: RawRecord | null) => (raw ? manager().createOrUpdateEntityWithNoId(raw) : undefined),
  }) as Field<E | undefined>;

export const parts = <E>(manager: PartManager) =>
  whenTruthy({as: (raws: RawRecord[]) => manager().createOrUpdateEntitiesWithNoId(raws)}) as Field<E[] | undefined>;
