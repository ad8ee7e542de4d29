import {AppEventBus} from '@/core/AppEventBus';
import type {EventOf} from '@/core/AppEvents';
import type {Photo} from '@/platform/photos/types';
import {PhotoUploadTask} from './PhotoUploadTask';
import {uploads} from './runningUploads';
import {trackUpload} from './trackUpload';
import {type UploadKind, uploadFolder} from './uploadFolder';

export interface UploadProgress {
  taskID: string;
  /** A whole percentage, 100 only when the host has taken all. */
  progress: number;
  isFailed: boolean;
}

export interface PhotosToUpload {
  images: Photo[];
  modelType: UploadKind;
  /** Of the business, project or member whose pictures they are. */
  modelId: string;
  onProgressEvent?: EventOf<UploadProgress>;
  analyticsParams?: {page?: string};
}

/** For whoever stays with the upload. Others keep its id and ask `PhotosController`. */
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
