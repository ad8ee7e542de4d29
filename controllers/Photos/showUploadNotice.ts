import {InAppNotificationController2 as notifications} from '@/navigation/InAppNotificationController2';
import type {PhotoUploadTask} from './PhotoUploadTask';

/** Shows a notice with the upload's progress until the upload has ended, even if the member opens other screens. */
export function showUploadNotice(task: PhotoUploadTask, prefix = 'Uploading') {
  const title = `${prefix} ${task.count > 1 ? 'images' : 'image'}`;
  const shown = () => Math.max(1, task.progress);
  const notice = notifications.uploadNotification(title, shown()).show();

  const stop = task.moved.subscribe(({state}) => {
    if (state === 'running') return void notifications.updateUploadNotificationProgress(notice, title, shown());
    stop();
    if (state === 'complete') void notifications.markUploadNotificationAsComplete(notice);
    else if (state === 'failed') void notifications.uploadNotificationError(notice);
    else notice.hide();
  });
}
