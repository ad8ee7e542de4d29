import Database from 'libsql';

/** The version of the records' format. Raise it when an older server would misread the new records. */
const SHAPE = 1;

/** How long to wait while another server process writes to the same file. */
const LOCK_TIMEOUT_MS = 10_000;

const shapeOf = (database: Database.Database) => {
  const [{user_version}] = database.prepare('PRAGMA user_version').all() as {user_version: number}[];
  return user_version;
};

function checkWhole(database: Database.Database) {
  const [{quick_check}] = database.prepare('PRAGMA quick_check(1)').all() as {quick_check: string}[];
  if (quick_check !== 'ok') throw new Error(quick_check);
}

/** Throws if the file is damaged or was written by a newer version, and doesn't change it. */
export function openDatabase(file: string): Database.Database {
  const database = new Database(file, {timeout: LOCK_TIMEOUT_MS});
  try {
    if (shapeOf(database) > SHAPE) throw new Error('a newer version of Quillnest has written it');
    checkWhole(database);
    database.exec(`PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL; PRAGMA user_version = ${SHAPE}`);
    return database;
  } catch (error) {
    database.close();
    throw new Error(`The data in ${file} cannot be used: ${(error as Error).message}.`);
  }
}
