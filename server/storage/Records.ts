import type Database from 'libsql';
import type {Entry, Kind} from './kind';
import {openDatabase} from './openDatabase';
import {plainText} from './plainText';
import {withoutHalfEmoji} from './withoutHalfEmoji';

type Value = string | number | boolean | null;
/**
 * Conditions by path inside the record, such as "event.event_date". The value there must equal the given one, be one of
 * a list, contain a text (compared by `plainText`), or be in a range that excludes `before`.
 */
export type Where = Record<string, Value | readonly Value[] | {contains: string} | {from: string; before: string}>;
export type Selection = {
  /** A path inside the record. Records without a value there come last in both directions. */
  sortBy?: string;
  /**
   * The order begins with this value and goes up from it. Then come the records without a value, then the lower ones,
   * downwards. `isDescending` reverses all of this.
   */
  startsAt?: string;
  isDescending?: boolean;
  limit?: number;
  offset?: number;
};

type Row = {data: string};

const AT_ONCE = 100;

/**
 * An older record may contain half an emoji. Clients can't send it back like that, so the text that they have would
 * never equal the stored one, and nobody could change it.
 */
function recordFrom(data: string) {
  const record = JSON.parse(data);
  return data.includes('\\ud') ? withoutHalfEmoji(record) : record;
}

/** SQLite can read this expression from an index alone, without parsing the records, unlike `json_extract`. */
const at = (path: string) => {
  if (!/^\w+(\.\w+)*$/.test(path)) throw new Error(`"${path}" is no path inside a record`);
  return `(data ->> '$.${path}')`;
};

const bound = (value: Value) => (typeof value === 'boolean' ? Number(value) : value);

function conditionOf(path: string, value: Where[string]): {sql: string; values: Value[]} {
  if (value === null) return {sql: `${at(path)} IS NULL`, values: []};
  if (typeof value !== 'object') return {sql: `${at(path)} = ?`, values: [value]};
  if ('contains' in value) return {sql: `${at(path)} IS NOT NULL`, values: []};
  if ('from' in value) return {sql: `${at(path)} >= ? AND ${at(path)} < ?`, values: [value.from, value.before]};
  return {sql: `${at(path)} IN (${value.map(() => '?').join()})`, values: [...value]};
}

/** The SQL of all conditions. For `contains` it only requires a value; `conditionsOf` adds the search. */
function exactConditionsOf(where: Where) {
  const conditions = Object.entries(where).map(([path, value]) => conditionOf(path, value));
  return {
    condition: conditions.length ? ` WHERE ${conditions.map(({sql}) => sql).join(' AND ')}` : '',
    values: conditions.flatMap(({values}) => values).map(bound),
  };
}

const searchesIn = (where: Where) =>
  Object.entries(where).flatMap(([path, value]) =>
    value !== null && typeof value === 'object' && 'contains' in value ? {path, term: plainText(value.contains)} : [],
  );

function orderOf({sortBy, startsAt, isDescending}: Selection): {order: string; startValues: Value[]} {
  const [up, down] = isDescending ? ['DESC', 'ASC'] : ['ASC', 'DESC'];
  if (!sortBy) return {order: `place ${up}`, startValues: []};
  const value = at(sortBy);
  if (!startsAt) return {order: `${value} IS NULL, ${value} COLLATE NOCASE ${up}, place ${up}`, startValues: []};
  const part = `CASE WHEN ${value} >= ? THEN 0 WHEN ${value} IS NULL THEN 1 ELSE 2 END`;
  const order = `${part} ${up}, CASE WHEN ${value} >= ? THEN ${value} END ${up}, ${value} ${down}, place ${up}`;
  return {order, startValues: [startsAt, startsAt]};
}

/** The server's database: records as JSON in SQLite, with one table for each kind. */
export class Records {
  private readonly database: Database.Database;
  private readonly statements = new Map<string, Database.Statement>();
  private readonly tables = new Set<string>();

  constructor(private readonly file: string) {
    this.database = openDatabase(file);
  }

  get<Record extends Entry>(kind: Kind<Record>, id: string | undefined): Record | undefined {
    if (!id) return undefined;
    return this.read<Record>(`SELECT data FROM ${this.table(kind)} WHERE id = ?`, [id])[0];
  }

  /** The records with these ids, in the order of the ids. Ids without a record are skipped. */
  several<Record extends Entry>(kind: Kind<Record>, ids: readonly string[]): Record[] {
    return ids.flatMap(id => this.get(kind, id) ?? []);
  }

  all<Record extends Entry>(kind: Kind<Record>, where: Where = {}, selection: Selection = {}): Record[] {
    const {limit, offset = 0} = selection;
    const {condition, values} = this.conditionsOf(kind, where);
    const {order, startValues} = orderOf(selection);
    const table = this.table(kind);
    const found = `FROM ${table}${condition} ORDER BY ${order}`;
    if (limit === undefined) return this.read(`SELECT data ${found}`, [...values, ...startValues]);
    // The inner query finds the rows in an index, so only the records of the requested page are read.
    return this.read(
      `SELECT data FROM ${table} WHERE place IN (SELECT place ${found} LIMIT ? OFFSET ?) ORDER BY ${order}`,
      [...values, ...startValues, limit, offset, ...startValues],
    );
  }

  /** Reads the records in batches, to save memory. The caller may change each record that it gets. */
  *each<Record extends Entry>(kind: Kind<Record>, where: Where = {}): Generator<Record, void> {
    for (let offset = 0; ; offset += AT_ONCE) {
      const some = this.all(kind, where, {limit: AT_ONCE, offset});
      yield* some;
      if (some.length < AT_ONCE) return;
    }
  }

  first<Record extends Entry>(kind: Kind<Record>, where: Where): Record | undefined {
    return this.all(kind, where, {limit: 1})[0];
  }

  count<Record extends Entry>(kind: Kind<Record>, where: Where = {}): number {
    const {condition, values} = this.conditionsOf(kind, where);
    const sql = `SELECT count(*) AS number FROM ${this.table(kind)}${condition}`;
    return (this.statement(sql).all(...values) as {number: number}[])[0].number;
  }

  /** How many records share each combination of values at the given paths. */
  countBy<Record extends Entry>(kind: Kind<Record>, where: Where, ...paths: string[]) {
    const {condition, values} = this.conditionsOf(kind, where);
    const columns = paths.map((path, index) => `${at(path)} AS value${index}`);
    const groups = paths.map((_, index) => index + 1).join();
    const sql = `SELECT ${columns}, count(*) AS number FROM ${this.table(kind)}${condition} GROUP BY ${groups}`;
    const rows = this.statement(sql).all(...values) as ({number: number} & {[column: string]: Value})[];
    return rows.map(row => ({values: paths.map((_, index) => row[`value${index}`]), number: row.number}));
  }

  put<Record extends Entry>(kind: Kind<Record>, record: NoInfer<Record>): Record {
    this.statement(
      `INSERT INTO ${this.table(kind)} (id, data) VALUES (?, ?) ON CONFLICT (id) DO UPDATE SET data = excluded.data`,
    ).run(record._id, JSON.stringify(record));
    return record;
  }

  change<Record extends Entry>(kind: Kind<Record>, id: string, changes: Partial<Record>): Record {
    return this.together(() => {
      const record = this.get(kind, id);
      if (!record) throw new Error(`There is no ${kind.name} ${id}`);
      return this.put(kind, {...record, ...changes});
    });
  }

  remove<Record extends Entry>(kind: Kind<Record>, id: string) {
    this.statement(`DELETE FROM ${this.table(kind)} WHERE id = ?`).run(id);
  }

  removeAll<Record extends Entry>(kind: Kind<Record>, where: Where) {
    const {condition, values} = this.conditionsOf(kind, where);
    this.statement(`DELETE FROM ${this.table(kind)}${condition}`).run(...values);
  }

  /** All changes of the work are saved, or none. Nothing else can write to the database meanwhile. */
  together<Result>(work: () => Result): Result {
    if (this.database.inTransaction) return work();
    this.database.exec('BEGIN IMMEDIATE');
    try {
      const result = work();
      this.database.exec('COMMIT');
      return result;
    } catch (error) {
      // Some errors, such as a full disk, end the transaction. Another rollback would fail and hide them.
      if (this.database.inTransaction) this.database.exec('ROLLBACK');
      // The rollback has also removed the tables that the transaction created.
      this.tables.clear();
      this.statements.clear();
      throw error;
    }
  }

  clear() {
    const tables = this.database.prepare("SELECT name FROM sqlite_master WHERE type = 'table'").all() as {
      name: string;
    }[];
    this.together(() => {
      for (const {name} of tables) if (!name.startsWith('sqlite_')) this.database.exec(`DELETE FROM "${name}"`);
    });
  }

  /** Saves a copy of the database in a file next to it, and returns the copy's path. */
  keepCopy() {
    const now = new Date().toISOString().replaceAll(':', '-');
    const copy = this.file.replace(/(\.db)?$/, `-${now}.db`);
    this.database.prepare('VACUUM INTO ?').run(copy);
    return copy;
  }

  /** Moves everything from the write-ahead log into the database file, so that a copy of this one file is complete. */
  close() {
    this.statements.clear();
    this.database.exec('PRAGMA wal_checkpoint(TRUNCATE)');
    this.database.close();
  }

  /** SQLite's `upper` only converts the letters A to Z, so texts with other characters are compared here. */
  private conditionsOf<Record extends Entry>(kind: Kind<Record>, where: Where) {
    let {condition, values} = exactConditionsOf(where);
    for (const {path, term} of searchesIn(where)) {
      const text = at(path);
      const others = `${condition} AND octet_length(${text}) > length(${text})`;
      // The driver crashes the process when it reads half an emoji in an old record as text, so this returns bytes.
      const sql = `SELECT CAST(json_group_object(place, ${text}) AS BLOB) AS texts FROM ${this.table(kind)}${others}`;
      const [{texts}] = this.statement(sql).all(...values) as {texts: ArrayBuffer}[];
      const found = Object.entries<string>(JSON.parse(Buffer.from(texts).toString())).filter(([, other]) =>
        plainText(other).includes(term),
      );
      condition += ` AND (instr(upper(${text}), ?) > 0 OR place IN (SELECT value FROM json_each(?)))`;
      values = [...values, term, `[${found.map(([place]) => place)}]`];
    }
    return {condition, values};
  }

  private read<Record>(sql: string, values: Value[]): Record[] {
    return (this.statement(sql).all(...values) as Row[]).map(({data}) => recordFrom(data));
  }

  private statement(sql: string) {
    const known = this.statements.get(sql);
    if (known) return known;
    const statement = this.database.prepare(sql);
    this.statements.set(sql, statement);
    return statement;
  }

  private table<Record extends Entry>({name, indexes}: Kind<Record>) {
    if (this.tables.has(name)) return name;
    this.database.exec(
      [
        `CREATE TABLE IF NOT EXISTS ${name} (place INTEGER PRIMARY KEY, id TEXT NOT NULL UNIQUE, data TEXT NOT NULL)`,
        ...indexes.map(paths => {
          const columns = [paths].flat();
          return `CREATE INDEX IF NOT EXISTS "${[name, ...columns]}" ON ${name} (${columns.map(at)})`;
        }),
      ].join(';'),
    );
    this.tables.add(name);
    return name;
  }
}
