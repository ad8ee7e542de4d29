/** Everything that is kept has an id of its own. */
export type Entry = {_id: string};

/** A kind of record: its table, and the paths inside the record by which it is looked up often. */
export type Kind<Record extends Entry> = {name: string; indexes: string[]; example?: Record};

export const kind = <Record extends Entry>(name: string, ...indexes: string[]): Kind<Record> => ({name, indexes});
