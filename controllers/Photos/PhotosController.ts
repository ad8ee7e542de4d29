import type {Photo} from '@/platform/photos/types';
import {PhotoUploadTask} from './PhotoUploadTask';

/** Where the image host keeps the pictures of a business. */
const FOLDERS = {
  cover: (companyId: string) => `companies/${companyId}/cover/${Date.now()}`,
  icon: (companyId: string) => `company/${companyId}/icon/`,
};

const running = new Set<PhotoUploadTask>();

/** Every upload starts here, so that none outlives the session or the business that it belongs to. */
export const PhotosController = {
  uploadDevicePhotos(photos: Photo[], folder: keyof typeof FOLDERS, companyId: string) {
    const task = new PhotoUploadTask(photos, FOLDERS[folder](companyId));
    running.add(task);
    return task;
  },

  cancelAllPendingUploads() {
    for (const task of running) if (task.state === 'running') task.cancel();
    running.clear();
  },
};
