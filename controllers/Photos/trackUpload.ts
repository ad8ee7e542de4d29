/*
 * Reports an upload's changes of state to analytics, one event per change. Progress moves within
 * the same state are skipped: running at 10, running at 60, then complete sends only the success
 * event.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {PhotoUploadTask} from './PhotoUploadTask';

/**
 * A task that is already running when tracking starts can only become `running` again from another
 * state, hence the retry event.
 */
const EVENTS = {
  running: [ANALYTICS_EVENT_NAMES._ACTION, 'retry_upload_device_photos'],
  complete: [ANALYTICS_EVENT_NAMES._SUCCESS, 'upload_device_photos'],
  failed: [ANALYTICS_EVENT_NAMES._ERROR, 'upload_device_photos'],
  cancelled: [ANALYTICS_EVENT_NAMES._ACTION, 'cancel_upload_device_photos'],
} as const;

export function trackUpload(task: PhotoUploadTask, page: string) {
  let before = task.state;
  return task.moved.subscribe(({state, progress, count, sizeInKB}) => {
    if (state === before) return;
    before = state;
    const [kind, name] = EVENTS[state];
    QNAnalyticsController.newTrackWithProperties(kind, name, {
      page,
      total_progress: progress,
      total_size_KB: sizeInKB,
      n_photos: count,
      is_failed: state === 'failed',
    });
  });
}
