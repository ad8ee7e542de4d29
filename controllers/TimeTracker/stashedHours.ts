import {DRAFT} from '@/controllers/Emails/stashedDrafts';
import {storage} from '@/platform/storage';
import {bringBack} from '@/stores/persistence';
import {rootStore} from '@/stores/rootStore';
import {TimeTrackerController} from './TimeTrackerController';

/**
 * When the server ends a session, the store of the stopwatch is emptied. The tracked time is saved with the email
 * drafts, which the member gets back after the next login.
 */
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
