import type {EventOf} from '@/core/AppEvents';
import {withInstance} from '@/core/withInstance';
import {isTasksInProgress, openComposerImagePickerMenu, openImagePickerMenu, uploadInProgressAlert} from './photoMenus';
import {openImageCropperAsSecondStage, openImagePicker, takePhoto} from './pickPhotos';
import {uploads} from './runningUploads';
import {showUploadNotice} from './showUploadNotice';
import {announceProgress, type PhotosToUpload, startUpload, type UploadProgress} from './startUpload';
import {getImageUploadModel} from './uploadFolder';

/** Photos of the device: how a member picks them, and what becomes of an upload whose id a screen has kept. */
export const PhotosController = withInstance({
  openImagePicker,
  takePhoto,
  openImageCropperAsSecondStage,
  openImagePickerMenu,
  openComposerImagePickerMenu,

  /** The upload goes on when the screen is left. Without photos there is none. */
  uploadDevicePhotos: (request: PhotosToUpload) => (request.images.length ? startUpload(request).id : null),

  /** What the image host says of each photo, at the end of the latest attempt. */
  getMainPromise: (id: string) => uploads.get(id)?.completion ?? null,
  getProgress: (id: string) => uploads.get(id)?.progress ?? null,
  taskExists: (id: string) => uploads.has(id),
  isTaskInProgress: (id: string) => uploads.get(id)?.state === 'running',
  isTaskComplete: (id: string) => uploads.get(id)?.state === 'complete',
  isTaskFailed: (id: string) => uploads.get(id)?.state === 'failed',
  isTaskCanceled: (id: string) => uploads.get(id)?.state === 'cancelled',
  isTasksInProgress,
  uploadInProgressAlert,

  setOnProgressEvent(id: string, event: EventOf<UploadProgress>) {
    const task = uploads.get(id);
    if (task) announceProgress(task, event);
  },

  /** The notice begins with `prefix`. */
  showUploadProgressMessage(id: string, prefix?: string) {
    const task = uploads.get(id);
    if (task) showUploadNotice(task, prefix);
  },
  getImageUploadModel,

  /** Takes the photos from the image host again: not for photos that a record holds already. */
  cancelTask: (id: string) => uploads.get(id)?.cancel(),
  retryTask: (id: string) => uploads.get(id)?.retry(),
});
