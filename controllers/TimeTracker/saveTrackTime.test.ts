import {afterAll, beforeAll, expect, test} from 'vitest';
import {ids} from '@/service/seed/ids';
import {startForTests} from '@/service/testing';
import {rootStore} from '@/stores/rootStore';
import {durationText, minutesOf} from './duration';
import {saveTrackTime} from './saveTrackTime';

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
  [25 * 3600, '23hrs 59min'],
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

test('an entry that reached only the page of a network before one signs in is not saved', async () => {
  await service.failNext(`time_trackings/${ids.studio}`, 200, {body: '<p>Welcome! Accept our terms.</p>'});
  await expect(saveTrackTime(entry)).rejects.toBeDefined();
});
