/*
 * Checks the way from tracked seconds to a saved time entry, and the note that `pendingEntry`
 * keeps while the outcome is unknown. The entries go through `saveTrackTime` to a test server that
 * is started once for all tests. `failNext` makes its next matching response fail or contain
 * something else. The note outlives a single test, so tests that depend on it set or clear it
 * first.
 */
import {afterAll, beforeAll, expect, test} from 'vitest';
import {formDrafts} from '@/core/formDrafts';
import {ids} from '@/server/seed/ids';
import {startForTests} from '@/server/testing';
import {rootStore} from '@/stores/rootStore';
import {durationText, minutesOf} from './duration';
import {pendingEntry} from './pendingEntry';
import {saveTrackTime} from './saveTrackTime';
import {TimeTrackerController} from './TimeTrackerController';

let server: Awaited<ReturnType<typeof startForTests>>;

beforeAll(async () => {
  server = await startForTests();
  await server.signInApp();
  // The company's id is part of the address that entries are sent to, and the tests make that
  // address fail.
  rootStore.userStore.setCompanyId(ids.studio);
});
afterAll(() => server.close());

// The rows surround the limits: 20 seconds are raised to one minute, 90 leave a rest of 30 and
// round down, and 91 leave 31 and round up.
test.each([
  [20, '0hrs 1min'],
  [90, '0hrs 1min'],
  [91, '0hrs 2min'],
  [3725, '1hrs 2min'],
  [31 * 3600, '31hrs 0min'],
])('a stopwatch that was stopped after %d seconds suggests %s', (seconds, text) => {
  expect(durationText(minutesOf(seconds))).toBe(text);
});

/**
 * 80 minutes are 1.333 hours, saved as 1.33. The rate has a thousands separator and one decimal,
 * to show that both are normalised.
 */
const entry = {
  description: 'Album',
  duration: 80,
  dateCompleted: new Date('2026-03-08T12:00:00Z'),
  isBillable: false,
  hourlyRate: '1,250.5',
};

test('an entry is saved in hours and dollars with two decimals', async () => {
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

test('an entry of more than a day is saved with all its hours', async () => {
  // 31 hours become 1860 minutes and then 31.00 hours, so nothing wraps around after 24.
  expect(await saveTrackTime({...entry, duration: minutesOf(31 * 3600)})).toMatchObject({hours: '31.00'});
});

test.each([
  ["a saved entry isn't remembered on the device", [200], undefined],
  ["a refused entry isn't remembered either", [422], undefined],
  ['an entry whose response was lost is remembered, because it may have been saved', [503], 'Album'],
  ['an entry whose response was lost stays remembered, even if the next try is refused', [503, 422], 'Album'],
])('%s', async (_what, statuses, note) => {
  pendingEntry.set();
  for (const status of statuses) {
    if (status !== 200) await server.failNext(`time_trackings/${ids.studio}`, status);
    // Not awaited yet, because the next lines look at the note while the request is still open.
    // `saveTrackTime` must therefore write it before it first waits for anything.
    const saving = saveTrackTime(entry).catch(() => undefined);
    // Drops drafts that aren't stored yet. The note survives only because `pendingEntry.set` calls
    // `saveNow`.
    formDrafts.forgetUnsaved(); // as if the app was closed now
    expect(pendingEntry.get()).toBe('Album');
    await saving;
  }
  // After 503 and then 422, the note stays: the refusal is about the second try and doesn't tell
  // whether the first was saved.
  expect(pendingEntry.get()).toBe(note);
});

test("a member who discards the tracked hours isn't reminded of them later", () => {
  pendingEntry.set('Album');
  TimeTrackerController.instance.discardRecording();
  expect(pendingEntry.get()).toBeUndefined();
});

test("an entry that only reached the login page of a Wi-Fi network doesn't count as saved", async () => {
  // The status is 200, so only the body can show that this isn't the response to an entry.
  await server.failNext(`time_trackings/${ids.studio}`, 200, {body: '<p>Welcome! Accept our terms.</p>'});
  await expect(saveTrackTime(entry)).rejects.toBeDefined();
});
