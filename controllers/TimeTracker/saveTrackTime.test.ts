import {afterAll, beforeAll, expect, test} from 'vitest';
import {formDrafts} from '@/core/formDrafts';
import {ids} from '@/server/seed/ids';
import {startForTests} from '@/server/testing';
import {rootStore} from '@/stores/rootStore';
import {durationText, minutesOf} from './duration';
import {pendingEntry} from './pendingEntry';
import {saveTrackTime} from './saveTrackTime';
import {TimeTrackerController} from './TimeTrackerController';

let service: Awaited<ReturnType<typeof startForTests>>;

beforeAll(async () => {
  service = await startForTests();
  await service.signInApp();
  rootStore.userStore.setCompanyId(ids.studio);
});
afterAll(() => service.close());

test.each([
  [20, '0hrs 1min'],
  [90, '0hrs 1min'],
  [91, '0hrs 2min'],
  [3725, '1hrs 2min'],
  [31 * 3600, '31hrs 0min'],
])('a clock stopped at %d seconds proposes %s', (seconds, text) => {
  expect(durationText(minutesOf(seconds))).toBe(text);
});

const entry = {
  description: 'Album',
  duration: 80,
  dateCompleted: new Date('2026-03-08T12:00:00Z'),
  isBillable: false,
  hourlyRate: '1,250.5',
};

test('an entry is kept in hours and dollars with two decimals', async () => {
  const saved = await saveTrackTime(entry);
  expect(saved).toMatchObject({
    company_id: ids.studio,
    hours: '1.33',
    rate: '1250.50',
    billable: false,
    completed_on: entry.dateCompleted.toISOString(),
    project_id: null,
  });
});

test('all the hours of some days are kept', async () => {
  expect(await saveTrackTime({...entry, duration: minutesOf(31 * 3600)})).toMatchObject({hours: '31.00'});
});

test.each([
  ['an answered entry leaves no note', [200], undefined],
  ['nor does a refused one', [422], undefined],
  ['one whose answer got lost may have been saved', [503], 'Album'],
  ['also when the next try is refused', [503, 422], 'Album'],
])('%s', async (_what, answers, note) => {
  pendingEntry.set();
  for (const status of answers) {
    if (status !== 200) await service.failNext(`time_trackings/${ids.studio}`, status);
    const saving = saveTrackTime(entry).catch(() => undefined);
    formDrafts.forgetUnsaved(); // as if the app was closed now
    expect(pendingEntry.get()).toBe('Album');
    await saving;
  }
  expect(pendingEntry.get()).toBe(note);
});

test('who gives the counted hours up is not told of them later', () => {
  pendingEntry.set('Album');
  TimeTrackerController.instance.discardRecording();
  expect(pendingEntry.get()).toBeUndefined();
});

test('an entry that reached only the page of a network before one signs in is not saved', async () => {
  await service.failNext(`time_trackings/${ids.studio}`, 200, {body: '<p>Welcome! Accept our terms.</p>'});
  await expect(saveTrackTime(entry)).rejects.toBeDefined();
});
