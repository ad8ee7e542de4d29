import {DRAFT} from '@/controllers/Emails/stashedDrafts';
import {storage} from '@/platform/storage';
import {bringBack} from '@/stores/persistence';
import {rootStore} from '@/stores/rootStore';
import {TimeTrackerController} from './TimeTrackerController';

/** What the clock has counted waits among the drafts, as its store forgets it with the member. */
const COUNTED = `${DRAFT}trackedTime`;

export function stashHours() {
  const counted = TimeTrackerController.instance.isBarShowing && storage.getItem('TimeTrackStore');
  if (counted) storage.setItem(COUNTED, counted);
}

export function restoreHours() {
  const counted = storage.getItem(COUNTED);
  if (!counted) return;
  storage.removeItem(COUNTED);
  bringBack(counted, rootStore.timeTrackStore);
  if (TimeTrackerController.instance.isRecording()) TimeTrackerController.instance.updateInterval();
}
