/*
 * Runs the app's SQL on an in-memory libsql database, behind a database class and a statement
 * class. The database hands its connection to a statement object, which must be prepared before it
 * is run. A run executes the query to its end, returns the first row and keeps the others for the
 * stepping calls.
 */
import Database from 'libsql';
import {SharedObject} from './expoClasses';

type Value = string | number | null;
type Ran = {lastInsertRowId: number; changes: number; firstRowValues: Value[]};

/** Replaces `expo-sqlite` by a database in memory. Only has the synchronous functions, as the app uses no others. */
export function databaseModule() {
  class NativeDatabase extends SharedObject {
    readonly opened = new Database(':memory:');
    initSync() {}
    closeSync() {}
    isInTransactionSync() {
      return this.opened.inTransaction;
    }
    execSync(source: string) {
      this.opened.exec(source);
    }
    prepareSync(statement: NativeStatement, source: string) {
      statement.prepare(this.opened, source);
    }
  }

  class NativeStatement extends SharedObject {
    private statement!: Database.Statement;
    private rest: Value[][] = [];

    prepare(database: Database.Database, source: string) {
      this.statement = database.prepare(source);
    }
    runSync(_database: unknown, given: Record<string, Value>): Ran {
      // Values are bound by position, so the order of the keys in `given` has to match the order
      // of the placeholders. The key names play no part.
      const values = Object.values(given);
      if (!this.statement.reader) {
        const {lastInsertRowid, changes} = this.statement.run(...values);
        return {lastInsertRowId: Number(lastInsertRowid), changes, firstRowValues: []};
      }
      // Of three rows, the first is returned here and two wait for `stepSync` or `getAllSync`.
      // Without rows, `first` is an empty array.
      const [first = [], ...rest] = this.statement.raw().all(...values) as Value[][];
      this.rest = rest;
      return {lastInsertRowId: 0, changes: 0, firstRowValues: first};
    }
    stepSync() {
      return this.rest.shift() ?? null;
    }
    getAllSync() {
      return this.rest.splice(0);
    }
    resetSync() {
      this.rest = [];
    }
    getColumnNamesSync() {
      return this.statement.reader ? this.statement.columns().map(({name}) => name) : [];
    }
    finalizeSync() {}
  }

  return {NativeDatabase, NativeStatement, defaultDatabaseDirectory: '/databases', bundledExtensions: {}};
}
