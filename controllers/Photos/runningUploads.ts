import type {PhotoUploadTask} from './PhotoUploadTask';

/** Every upload that was begun, by its id. A screen may ask long after it has ended. */
export const uploads = new Map<string, PhotoUploadTask>();

/** None outlives the session, or the business that it belongs to. */
export function cancelAllPendingUploads() {
  for (const task of uploads.values()) if (task.state === 'running') task.cancel();
}
