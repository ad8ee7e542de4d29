/*
 * Checks two promises of Records: a group of changes that throws leaves no record behind and does
 * not hinder later ones of the same kind, and a closed database can be copied as a single file and
 * read in full.
 */
import {copyFileSync, mkdtempSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import path from 'node:path';
import {expect, test} from 'vitest';
import {type Entry, kind} from './kind';
import {Records} from './Records';

const notes = kind<Entry & {text: string}>('note', 'text');
const note = {_id: 'one', text: 'Bring film'};

test('a kind whose first record was refused can be kept afterwards', () => {
  const records = new Records(':memory:');
  // The kind must not be used before this, because the test is about a first put that is undone.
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

test('the file alone holds everything once the service has ended', () => {
  const folder = mkdtempSync(path.join(tmpdir(), 'quillnest-records-'));
  const [file, copy] = ['data.db', 'copy.db'].map(name => path.join(folder, name));
  const records = new Records(file);
  records.put(notes, note);
  records.close();
  copyFileSync(file, copy);
  const copied = new Records(copy);
  expect(copied.all(notes)).toEqual([note]);
  copied.close();
  rmSync(folder, {recursive: true});
});
