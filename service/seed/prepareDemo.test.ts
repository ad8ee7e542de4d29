/*
 * Checks when prepareDemo keeps what a database file holds and when it fills the file afresh. Each
 * start opens a file by name, prepares it, reads the owner's name and then overwrites it, so the
 * name that the next start returns tells which happened: the seeded one means a new fill, the
 * changed one means the records were kept.
 */
import {mkdtempSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import path from 'node:path';
import {afterAll, expect, test, vi} from 'vitest';
import {users} from '../records/users';
import {Records} from '../storage/Records';
import {ids} from './ids';
import {prepareDemo} from './prepareDemo';

const folder = mkdtempSync(path.join(tmpdir(), 'quillnest-data-'));
afterAll(() => rmSync(folder, {recursive: true}));

const log = vi.spyOn(console, 'log').mockImplementation(() => {});

/** Opens the folder as a start does, and tells the owner's name, which an earlier start has changed. */
function start(name: string, {isRemadeWhenStale = true, projects = 0} = {}) {
  const records = new Records(path.join(folder, `${name}.db`));
  prepareDemo(records, {projects, isRemadeWhenStale});
  const {full_name} = records.get(users, ids.owner) ?? {};
  records.change(users, ids.owner, {full_name: 'Mara Changed'});
  records.close();
  return full_name;
}

test('records outlive a restart until the demo no longer fits, and it says why', () => {
  expect([start('own'), start('own')]).toEqual(['Mara Lind', 'Mara Changed']);
  expect(start('own', {projects: 3})).toBe('Mara Lind');
  expect(log).toHaveBeenCalledWith(expect.stringContaining('another number of projects'));

  // The number of projects stays at 3, so only the age of the demo differs from the start before.
  const inEightDays = Date.now() + 8 * 24 * 3600_000;
  vi.spyOn(Date, 'now').mockReturnValue(inEightDays);
  expect(start('own', {projects: 3})).toBe('Mara Lind');
  // Puts the real clock back, and console.log along with it.
  vi.restoreAllMocks();
});

test('a folder that somebody has named is filled once and then left alone', () => {
  const named = {isRemadeWhenStale: false};
  expect([start('named', named), start('named', {...named, projects: 9})]).toEqual(['Mara Lind', 'Mara Changed']);
});
