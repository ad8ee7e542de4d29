import type {EventOf} from '@/core/AppEvents';
import {withInstance} from '@/core/withInstance';
import {isTasksInProgress, openComposerImagePickerMenu, openImagePickerMenu, uploadInProgressAlert} from './photoMenus';
import {openImageCropperAsSecondStage, openImagePicker, takePhoto} from './pickPhotos';
import {uploads} from './runningUploads';
import {showUploadNotice} from './showUploadNotice';
import {announceProgress, type PhotosToUpload, startUpload, type UploadProgress} from './startUpload';
import {getImageUploadModel} from './uploadFolder';

/** Screens that have only kept the id of an upload ask here for its state. */
export const PhotosController = withInstance({
  openImagePicker,
  takePhoto,
  openImageCropperAsSecondStage,
  openImagePickerMenu,
  openComposerImagePickerMenu,

  /** The upload continues after the screen has closed. Returns null if there are no photos. */
  uploadDevicePhotos: (request: PhotosToUpload) => (request.images.length ? startUpload(request).id : null),

  /** Resolves with the data of the uploaded photos when the latest attempt has succeeded. */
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

  showUploadProgressMessage(id: string, prefix?: string) {
    const task = uploads.get(id);
    if (task) showUploadNotice(task, prefix);
  },
  getImageUploadModel,

  /** Also deletes photos from the image host, so it must not be called if the server already uses them. */
  cancelTask: (id: string) => uploads.get(id)?.cancel(),
  retryTask: (id: string) => uploads.get(id)?.retry(),
});
