/*
 * Checks that browser tabs share one stopwatch through storage. Each simulated tab is a controller
 * with its own stores, while the signed-in member comes from the common `rootStore`. A test
 * changes one tab or the storage, calls `tellTabs`, and then looks at what the tabs show. Time is
 * faked, so it moves only when `wait` is called.
 */
import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import {storage} from '@/platform/storage';
import {changedElsewhere} from '@/platform/storage/index.node';
import {createRootStore, rootStore} from '@/stores/rootStore';
import {TimeTrackerController} from './TimeTrackerController';

const KEY = 'TimeTrackStore';
const tellTabs = () => changedElsewhere.emit(KEY);

async function openTab() {
  const stores = createRootStore();
  // Has to finish before the controller is created, because the constructor starts ticking only if
  // the store is already recording.
  await stores.hydrateStores();
  return new TimeTrackerController(stores.timeTrackStore);
}

/**
 * Also runs the ticks that fall due: 60 seconds are 150 ticks of 400 ms.
 */
const wait = (seconds: number) => vi.advanceTimersByTime(seconds * 1000);
const shownBy = (tab: TimeTrackerController) => [tab.isRecording(), tab.getRecordingTime()];

beforeEach(async () => {
  vi.useFakeTimers({now: new Date('2030-03-10T09:00:00Z')});
  storage.clear();
  await rootStore.hydrateStores();
  rootStore.userStore.setUserId('u1');
});
afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
});

test('a change to the stopwatch in one tab changes it in all tabs, and only the first tab saves it', async () => {
  const [first, second] = [await openTab(), await openTab()];
  const setItem = vi.spyOn(storage, 'setItem');
  const steps: [act: () => void, isRecording: boolean, seconds: number][] = [
    [() => first.startTrackTime(), true, 0],
    [() => wait(60), true, 60],
    [() => first.setTrackedWorkspace({id: 'w1'}), true, 60],
    [() => second.pauseTrackTime(), false, 60],
    [() => second.startTrackTime(), true, 60],
    [() => wait(5), true, 65],
    [() => first.pauseTrackTime(), false, 65],
    [() => second.discardRecording(), false, 0],
  ];
  for (const [act, ...shown] of steps) {
    act();
    // Makes the tabs recalculate their time between ticks, too. After 5 seconds, for example, the
    // last tick was at 4.8.
    tellTabs();
    expect([shownBy(first), shownBy(second)]).toEqual([shown, shown]);
  }
  // Two of the eight steps only wait, which leaves six saves. A tab that saved again what it had
  // read from another would raise this number.
  expect(setItem).toHaveBeenCalledTimes(steps.length - 2); // nothing is saved when only time passes
});

test('the hours of a member who has logged in in another tab appear here after they have logged in here, too', async () => {
  const tab = await openTab();
  rootStore.userStore.setUserId(null);
  storage.setItem('UserStore', '{"id": "u2"}');
  storage.setItem(KEY, '{"_recordedSecondsFromLastTime": 42}');
  // The stored id is u2 but nobody is signed in here, so `follow` postpones loading the 42 seconds
  // until the ids match.
  tellTabs();
  expect(tab.isBarShowing).toBe(false);

  rootStore.userStore.setUserId('u1');
  // Signing in as a different member must not reveal the hours of u2.
  expect(tab.isBarShowing).toBe(false);
  rootStore.userStore.setUserId('u2');
  expect(tab.getRecordingTime()).toBe(42);
});
