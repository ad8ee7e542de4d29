import {AppEventBus} from '@/core/AppEventBus';
import type {EventOf} from '@/core/AppEvents';
import type {Photo} from '@/platform/photos/types';
import {PhotoUploadTask} from './PhotoUploadTask';
import {uploads} from './runningUploads';
import {trackUpload} from './trackUpload';
import {type UploadKind, uploadFolder} from './uploadFolder';

export interface UploadProgress {
  taskID: string;
  /** In whole percent. 100 only when the image host has confirmed all photos. */
  progress: number;
  isFailed: boolean;
}

export interface PhotosToUpload {
  images: Photo[];
  modelType: UploadKind;
  /** The id of the company, project or member that the photos belong to. */
  modelId: string;
  onProgressEvent?: EventOf<UploadProgress>;
  analyticsParams?: {page?: string};
}

/** Screens that keep only the upload's id use `PhotosController`. */
export function startUpload({images, modelType, modelId, analyticsParams, onProgressEvent}: PhotosToUpload) {
  const task = new PhotoUploadTask(images, uploadFolder(modelType, modelId));
  uploads.set(task.id, task);
  if (analyticsParams?.page) trackUpload(task, analyticsParams.page);
  if (onProgressEvent) announceProgress(task, onProgressEvent);
  return task;
}

export const announceProgress = (task: PhotoUploadTask, event: EventOf<UploadProgress>) =>
  task.moved.subscribe(({id, progress, state}) => {
    void AppEventBus.asyncEmit(event, {taskID: id, progress, isFailed: state === 'failed'});
  });
