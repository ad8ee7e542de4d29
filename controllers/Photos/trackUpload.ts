import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {PhotoUploadTask} from './PhotoUploadTask';

const EVENTS = {
  complete: [ANALYTICS_EVENT_NAMES._SUCCESS, 'upload_device_photos'],
  failed: [ANALYTICS_EVENT_NAMES._ERROR, 'upload_device_photos'],
  cancelled: [ANALYTICS_EVENT_NAMES._ACTION, 'cancel_upload_device_photos'],
} as const;

/** Tells how each attempt of an upload ends. */
export const trackUpload = (task: PhotoUploadTask, page: string) =>
  task.moved.subscribe(({state, progress, count}) => {
    if (state === 'running') return;
    const [kind, name] = EVENTS[state];
    QNAnalyticsController.newTrackWithProperties(kind, name, {
      page,
      total_progress: progress,
      n_photos: count,
      is_failed: state === 'failed',
    });
  });
