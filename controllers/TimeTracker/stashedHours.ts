import {DRAFT} from '@/controllers/Emails/stashedDrafts';
import {storage} from '@/platform/storage';
import {bringBack} from '@/stores/persistence';
import {rootStore} from '@/stores/rootStore';
import {TimeTrackerController} from './TimeTrackerController';

/** When the server ends a session, the tracked time is kept with the email drafts until the next login. */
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
