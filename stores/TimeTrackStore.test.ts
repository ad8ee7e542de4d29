/*
 * Checks the tracker's arithmetic with a fake clock, including a restart of the app and unusable
 * start times. A second store that is hydrated from the same storage plays the restart.
 */
import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import {storage} from '@/platform/storage';
import {hydrate} from './persistence';
import {TimeTrackStore} from './TimeTrackStore';

function started() {
  const store = new TimeTrackStore();
  hydrate('TimeTrackStore', store);
  return store;
}

const wait = (seconds: number) => vi.advanceTimersByTime(seconds * 1000);

beforeEach(() => {
  storage.clear();
  vi.useFakeTimers({now: new Date('2030-03-10T09:00:00Z')});
});
afterEach(() => vi.useRealTimers());

test('the times before and after a pause are added in whole seconds', () => {
  const store = started();
  store.startRecording();
  wait(10.6);
  store.pauseRecording();
  expect(store).toMatchObject({recordingTime: 10, isRecording: false});

  store.startRecording();
  wait(5.7);
  store.pauseRecording();
  // The stretches are cut to whole seconds before they are added: 10.6 counts as 10 and 5.7 as 5.
  expect(store.recordingTime).toBe(15);

  store.discardRecording();
  expect(store).toMatchObject({recordingTime: 0, trackedWorkspace: null});
});

test('a running tracker goes on counting while the app is closed', () => {
  const before = started();
  before.startRecording();
  wait(42);
  before.pauseRecording();
  before.startRecording();
  wait(3600);

  const after = started();
  // The hour since the second start isn't included until the next update, which works it out from
  // the saved start time: 42 + 3600 = 3642.
  expect(after).toMatchObject({recordingTime: 42, isRecording: true});
  after.updateTotalRecordedTime();
  expect(after.recordingTime).toBe(3642);
});

// The clock stands at 09:00, so the first start lies five minutes ahead, and the second can't be
// parsed. Both add 0 seconds.
test.each(['2030-03-10T09:05:00.000Z', 'yesterday'])(
  'with the invalid start time "%s" the time recorded before is kept',
  start => {
    storage.setItem('TimeTrackStore', JSON.stringify({_recordStartDateTime: start, _recordedSecondsFromLastTime: 42}));
    const store = started();
    store.pauseRecording();
    expect(store.recordingTime).toBe(42);
  },
);
