/*
 * Checks when form drafts reach the storage, when a form gets them back, and that a logout removes
 * them. Fake timers replace the pause before saving, so the tests control when it ends.
 */
import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import {setAppState} from '@/platform/appState/index.node';
import {storage} from '@/platform/storage';
import {formDrafts} from './formDrafts';
import {PersistenceController} from './PersistenceController';

/**
 * Reads the storage directly, because `formDrafts.read` would also return drafts that are still in
 * memory.
 */
const stored = () => storage.getAllKeys().map(key => storage.getItem(key));

beforeEach(() => {
  storage.clear();
  vi.useFakeTimers();
});
afterEach(() => vi.useRealTimers());

test('a draft is stored after a pause in typing or when the member leaves the app, not at every keystroke', async () => {
  // The first call starts the timer and the later ones only replace the values, so one write
  // stores "Ada".
  for (const name of ['A', 'Ad', 'Ada']) formDrafts.keep('project', {name});
  expect(stored()).toEqual([]);
  expect(formDrafts.read('project')).toEqual({name: 'Ada'});
  await vi.advanceTimersByTimeAsync(500);
  expect(stored()).toEqual(['{"name":"Ada"}']);

  formDrafts.keep('project', {name: 'Ada & Lin'});
  // Leaving the app saves at once, without waiting for the timer.
  setAppState('background');
  expect(stored()).toEqual(['{"name":"Ada & Lin"}']);
});

test('a form with the same initial values gets its draft back after a restart, dates included', async () => {
  // The hour stands for the current time in a new form. Dates are left out of the comparison, so a
  // form opened at 10 finds the draft begun at 9.
  const formAt = (hour: number) => ({text: '', project: undefined, times: {start: new Date(2030, 0, 1, hour)}});
  const typed = {text: 'Cake', times: {start: new Date(2030, 0, 5, 14)}};
  formDrafts.keepEntries('meeting', formAt(9), typed);
  expect(formDrafts.entriesOf('meeting', formAt(10))).toEqual(typed);
  await vi.advanceTimersByTimeAsync(500); // now the draft is read from the storage
  expect(formDrafts.entriesOf('meeting', formAt(10))).toEqual(typed);

  const changedElsewhere = {...formAt(10), text: 'Cake and coffee'};
  // The initial text differs from the one the draft began with, so the very same object comes back
  // and newer data isn't overwritten.
  expect(formDrafts.entriesOf('meeting', changedElsewhere)).toBe(changedElsewhere);
});

test('a logout keeps the data of the device, and deletes text that was typed just before', async () => {
  storage.setItem('device.permission.calendar', 'granted');
  storage.setItem('anything else', 'of the member');
  formDrafts.keep('project', {name: 'Ada'});
  await PersistenceController.deleteAll();
  // Gives a save that is still pending the time to run; it must not bring the draft back.
  await vi.advanceTimersByTimeAsync(500);
  expect(stored()).toEqual(['granted']);
});
