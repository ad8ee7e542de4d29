/** Everything that is kept has an id of its own. */
export type Entry = {_id: string};

/** A path inside the record by which it is looked up often, or several that belong together. */
type Index = string | string[];

/** A kind of record: its table and what finds its records quickly. */
export type Kind<Record extends Entry> = {name: string; indexes: Index[]; example?: Record};

export const kind = <Record extends Entry>(name: string, ...indexes: Index[]): Kind<Record> => ({name, indexes});
