/*
 * Checks when prepareDemo keeps, remakes or refreshes the demo data, and that the seeded payments
 * and contracts are consistent. Most tests run start, which acts as one server start on a database
 * file in a temporary folder and leaves a changed owner's name behind. The next start then returns
 * 'Mara Changed' if the data was kept and 'Mara Lind' if it was made again. Each test uses its own
 * file names, so they don't affect each other.
 */
import {once} from 'node:events';
import {mkdtempSync, readdirSync, rmSync, writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import path from 'node:path';
import {Worker} from 'node:worker_threads';
import Database from 'libsql';
import {afterAll, expect, test, vi} from 'vitest';
import {classicFiles, latestVersion} from '../records/classicFiles';
import {companies} from '../records/companies';
import {newCompany} from '../records/newCompany';
import {smartFiles} from '../records/smartFiles';
import {addStarterFiles} from '../records/starterFiles';
import {users} from '../records/users';
import {Records} from '../storage/Records';
import {ids} from './ids';
import {prepareDemo} from './prepareDemo';
import {seed} from './seed';

const folder = mkdtempSync(path.join(tmpdir(), 'quillnest-data-'));
afterAll(() => rmSync(folder, {recursive: true}));

/**
 * Keeps the test output quiet and records the messages for the first test.
 */
const log = vi.spyOn(console, 'log').mockImplementation(() => {});

/** Returns the owner's name and then changes it, so the next start shows whether the data was kept. */
function start(name: string, {isRemadeWhenStale = true, projects = 0} = {}) {
  const records = new Records(path.join(folder, `${name}.db`));
  prepareDemo(records, {projects, isRemadeWhenStale});
  const {full_name} = records.get(users, ids.owner) ?? {};
  records.change(users, ids.owner, {full_name: 'Mara Changed'});
  records.close();
  return full_name;
}

/**
 * Needs the dash after own, so own.db itself doesn't count as a copy.
 */
const copies = () => readdirSync(folder).filter(name => /^own-.+\.db$/.test(name));

test('records are kept after a restart until the demo data is out of date; then the server says why and saves a copy', () => {
  expect([start('own'), start('own')]).toEqual(['Mara Lind', 'Mara Changed']);
  expect(copies()).toEqual([]);
  // The stored state says 0 projects, so asking for 3 makes it stale.
  expect(start('own', {projects: 3})).toBe('Mara Lind');
  expect(log).toHaveBeenCalledWith(expect.stringContaining('another number of projects'));
  const [copy] = copies();
  expect(log).toHaveBeenCalledWith(expect.stringContaining(path.join(folder, copy)));
  // start adds .db itself, so the ending is removed first. The changed name shows that the copy
  // was taken before the data was replaced.
  expect(start(path.parse(copy).name, {isRemadeWhenStale: false})).toBe('Mara Changed');

  // One day over the limit of seven. The number of projects stays at 3, so age is the only reason
  // left to make the data again.
  const inEightDays = Date.now() + 8 * 24 * 3600_000;
  vi.spyOn(Date, 'now').mockReturnValue(inEightDays);
  expect(start('own', {projects: 3})).toBe('Mara Lind');
  // Ends the false clock. It also removes the spy on console.log, which no later test reads.
  vi.restoreAllMocks();
});

test('a business that was created on this server is kept even when the demo data is out of date', () => {
  start('used');
  const records = new Records(path.join(folder, 'used.db'));
  // Its id isn't among the demo's own ids, which is how prepareDemo recognizes a business that
  // someone created.
  const own = newCompany({company_name: 'Moss', company_type: 'florist', owner_id: ids.owner});
  records.put(companies, own);
  records.close();
  // Three projects would make the data stale, but the check for an own business comes first and
  // returns before that.
  expect(start('used', {projects: 3})).toBe('Mara Changed');
  expect(readdirSync(folder).filter(name => /^used-/.test(name))).toEqual([]);
});

test("a kept database gets the gallery's current templates, and businesses keep their copies of the older ones", () => {
  start('older');
  const records = new Records(path.join(folder, 'older.db'));
  const gallery = () => records.all(smartFiles, {is_in_gallery: true});
  const current = gallery();
  // Makes the gallery look old. This has to happen before addStarterFiles, so that the new
  // business copies the older templates.
  for (const {_id} of current) records.change(smartFiles, _id, {title: 'Older template', blocks: []});
  const own = newCompany({company_name: 'Moss', company_type: 'florist', owner_id: ids.owner});
  records.put(companies, own);
  addStarterFiles(records, own);
  const others = () => records.all(smartFiles).filter(file => !file.is_in_gallery);
  const kept = others();

  // With an own business, both settings take the path that only refreshes the gallery.
  for (const isRemadeWhenStale of [true, false]) {
    start('older', {isRemadeWhenStale});
    expect(gallery()).toEqual(current);
    expect(others()).toEqual(kept);
  }
  records.close();
});

test("the demo's payments add up to what was sold, and its contracts have a text", () => {
  const records = new Records(':memory:');
  seed(records, {projects: 0});
  for (const file of records.all(classicFiles)) {
    const {vendor_proposal: sold, payments_container: plan, agreement, html} = latestVersion(file).content;
    // Adds whole cents, because sums of decimal fractions can be slightly off. The thirteen
    // payments of 300 and the one of 4130.43 in wholePlan give 803043 cents, or 8030.43.
    const sum = plan?.payments.reduce((cents, {amount}) => cents + Math.round(amount * 100), 0);
    // The title is on both sides so that a failure names the file. Files without a proposal or
    // without payments are skipped.
    if (sold && sum) expect([file.file_title, sum / 100]).toEqual([file.file_title, sold.total_price]);
    if (agreement)
      expect([file.file_title, html]).toEqual([file.file_title, expect.stringContaining('We will photograph')]);
  }
  records.close();
});

test('a data folder that was given as an option gets demo data only once', () => {
  const named = {isRemadeWhenStale: false};
  // The first start still creates the data, because there is no state yet. The second finds one
  // and leaves it, although 9 projects are asked for.
  expect([start('named', named), start('named', {...named, projects: 9})]).toEqual(['Mara Lind', 'Mara Changed']);
});

test('each contract of the demo has its own id', () => {
  const records = new Records(':memory:');
  seed(records, {projects: 0});
  // The empty array makes flatMap drop the files without an agreement.
  const agreements = records.all(classicFiles).flatMap(file => latestVersion(file).content.agreement?._id ?? []);
  expect(new Set(agreements).size).toBe(agreements.length);
  records.close();
});

test('the error for a database that is damaged or too new contains the file name', () => {
  writeFileSync(path.join(folder, 'damaged.db'), 'no records at all, '.repeat(500));
  start('newer');
  const newer = new Database(path.join(folder, 'newer.db'));
  // SQLite keeps this number in the file for the application's own use.
  newer.exec('PRAGMA user_version = 99');
  newer.close();
  for (const name of ['damaged', 'newer']) expect(() => start(name)).toThrow(`${name}.db cannot be used`);
});

/** Another server process that is writing to the database. */
const WRITER = `
  const {parentPort, workerData} = require('node:worker_threads');
  const database = new (require('libsql'))(workerData);
  database.exec('BEGIN IMMEDIATE');
  parentPort.postMessage('writing');
  setTimeout(() => database.exec('COMMIT'), 100);
`;

test('two servers with the same data folder wait for each other', async () => {
  start('shared');
  // The writer needs its own thread, because start is synchronous and blocks this one. A timer
  // here could not commit while start waits.
  const writer = new Worker(WRITER, {eval: true, workerData: path.join(folder, 'shared.db')});
  // Once the message arrives, the writer holds the write lock, so start is certain to meet it.
  await once(writer, 'message');
  expect(start('shared')).toBe('Mara Changed');
  // Lets the writer finish before afterAll deletes the folder.
  await once(writer, 'exit');
});
