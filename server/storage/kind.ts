export type Entry = {_id: string};

/** A path inside the record that needs an index, or several paths for a combined index. */
type Index = string | string[];

export type Kind<Record extends Entry> = {name: string; indexes: Index[]; example?: Record};

export const kind = <Record extends Entry>(name: string, ...indexes: Index[]): Kind<Record> => ({name, indexes});
