import type {PhotoUploadTask} from './PhotoUploadTask';

/** All uploads by their ids, even those that have ended: a screen may ask for their state later. */
export const uploads = new Map<string, PhotoUploadTask>();

/** Called at a logout and when the member switches to another company. */
export function cancelAllPendingUploads() {
  for (const task of uploads.values()) if (task.state === 'running') task.cancel();
}
