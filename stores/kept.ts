type Restore = (value: unknown) => unknown;

/** The fields of a store that outlive the process, each with the way back from its stored form. */
export type KeptFields = Record<string, Restore>;

function list(value: unknown): unknown[] {
  if (!Array.isArray(value)) throw new Error('a list was expected');
  return value;
}

export const kept = {
  plain(value: unknown) {
    if (typeof value === 'object' && value !== null) throw new Error('a single value was expected');
    return value;
  },
  object: (value: unknown) => value,
  list,
  listOf:
    <Item extends object>(build: (fields: Partial<Item>) => Item): Restore =>
    value =>
      (list(value) as (Partial<Item> | null)[]).map(fields => fields && build(fields)),
};
