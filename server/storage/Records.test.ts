/*
 * Tests the record storage through its public methods, mostly on databases in memory. The cases
 * cover recovery after failed transactions, text search, damaged text, copying the database file
 * and changing records while reading them. They share one small kind of record, and each test
 * opens and closes its own database.
 */
import {copyFileSync, mkdtempSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import path from 'node:path';
import {expect, test} from 'vitest';
import {type Entry, kind} from './kind';
import {Records} from './Records';

const notes = kind<Entry & {text: string}>('note', 'text');
const note = {_id: 'one', text: 'Bring film'};

test('a record can be stored after the transaction that created its table has failed', () => {
  const records = new Records(':memory:');
  // The first put creates the table inside the transaction, so the error undoes the table along
  // with the note. Storage that still believed the table existed would fail at the next put.
  const refuse = () => {
    records.put(notes, note);
    throw new Error('refused');
  };
  expect(() => records.together(refuse)).toThrow('refused');
  expect(records.all(notes)).toEqual([]);
  records.put(notes, note);
  expect(records.get(notes, 'one')).toEqual(note);
  records.close();
});

test('records can be stored again once a full disk has room, and the error says what was wrong', () => {
  const records = new Records(':memory:');
  // Reaches the private database to cap its size, which imitates a full disk. At SQLite's usual
  // page size of 4096 bytes, 20 pages hold about 80 KB, far too little for a text of a million
  // characters.
  const limit = (pages: number) => Reflect.get(records, 'database').exec(`PRAGMA max_page_count = ${pages}`);
  const fill = () => {
    records.put(notes, note);
    records.put(notes, {_id: 'two', text: 'x'.repeat(1_000_000)});
  };
  limit(20);
  expect(() => records.together(fill)).toThrow('full');
  limit(1_000_000);
  // The small note had fitted, but must vanish together with the large one that failed.
  expect(records.all(notes)).toEqual([]);
  records.together(fill);
  expect(records.count(notes)).toBe(2);
  records.close();
});

// In the last case, the percent sign and underscore are wildcards of SQL's LIKE and have to be
// taken literally, so "100 %" isn't found.
test.each([
  {term: 'émilie & noé', found: ['Émilie & Noé', 'EMILIE & NOE']},
  {term: 'Emilie', found: ['Émilie & Noé', 'EMILIE & NOE', 'Emilie alone']},
  {term: 'мария', found: ['Мария']},
  {term: "o'brien", found: ["Anna O'Brien", 'O’Brien Family']},
  {term: 'O’BRIEN', found: ["Anna O'Brien", 'O’Brien Family']},
  {term: '100%_', found: []},
])('a search for "$term" ignores case, accents and apostrophes, and keeps the order and the pages', ({term, found}) => {
  const records = new Records(':memory:');
  const texts = ['O’Brien Family', 'Emilie alone', 'Мария', 'EMILIE & NOE', "Anna O'Brien", 'Émilie & Noé', '100 %'];
  for (const text of texts) records.put(notes, {_id: text, text});
  const where = {text: {contains: term}};
  const inOrder = texts.filter(text => found.includes(text));
  // Reads three pages of one record each. As no term finds more than three texts, the joined pages
  // must equal the full result.
  const pages = [0, 1, 2].flatMap(offset => records.all(notes, where, {limit: 1, offset}));
  expect([records.all(notes, where), pages].map(some => some.map(({text}) => text))).toEqual([inOrder, inOrder]);
  expect(records.count(notes, where)).toBe(found.length);
  records.close();
});

test('a search works although a stored text ends in half an emoji, and that text is returned in a form that clients can send', () => {
  const records = new Records(':memory:');
  // The first text ends in the first half of a surrogate pair, which isn't valid Unicode on its
  // own. It comes back as the replacement character U+FFFD.
  for (const [_id, text] of Object.entries({ada: 'Ada \ud83d', zoe: 'Zoé'})) records.put(notes, {_id, text});
  expect(records.all(notes, {text: {contains: 'zoe'}})).toEqual([{_id: 'zoe', text: 'Zoé'}]);
  expect(records.get(notes, 'ada')).toEqual({_id: 'ada', text: 'Ada \ufffd'});
  records.close();
});

test('a copy of the database file is complete once the server has stopped', () => {
  const folder = mkdtempSync(path.join(tmpdir(), 'quillnest-records-'));
  const [file, copy] = ['data.db', 'copy.db'].map(name => path.join(folder, name));
  const records = new Records(file);
  records.put(notes, note);
  // Closing comes before copying, since just this one file is copied: anything still kept in a
  // separate journal would be missing from the copy.
  records.close();
  copyFileSync(file, copy);
  const copied = new Records(copy);
  expect(copied.all(notes)).toEqual([note]);
  copied.close();
  rmSync(folder, {recursive: true});
});

test('each record comes once when all are read one after the other, even if they are changed meanwhile', () => {
  const records = new Records(':memory:');
  const names = Array.from({length: 250}, (_, index) => `note ${index}`);
  for (const _id of names) records.put(notes, {_id, text: 'Old'});
  const met: string[] = [];
  for (const record of records.each(notes)) {
    met.push(record._id);
    // Stores the record under the same id while the loop is still reading. If this disturbed the
    // reading, names would be missing or repeated in `met`.
    records.put(notes, {...record, text: 'New'});
  }
  expect([met, records.count(notes, {text: 'New'})]).toEqual([names, 250]);
  records.close();
});
