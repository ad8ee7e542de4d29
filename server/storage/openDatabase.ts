import Database from 'libsql';

/** Raised when records change so much that an older service would misread them. */
const SHAPE = 1;

/** So long one service waits for another one that writes to the same file. */
const LOCK_TIMEOUT_MS = 10_000;

const shapeOf = (database: Database.Database) => {
  const [{user_version}] = database.prepare('PRAGMA user_version').all() as {user_version: number}[];
  return user_version;
};

function checkWhole(database: Database.Database) {
  const [{quick_check}] = database.prepare('PRAGMA quick_check(1)').all() as {quick_check: string}[];
  if (quick_check !== 'ok') throw new Error(quick_check);
}

/** Opens a data file, or makes it. One that cannot be trusted is refused by its name, and stays as it is. */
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
