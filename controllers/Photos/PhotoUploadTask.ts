import type {Photo} from '@/platform/photos/types';
import {PhotoUpload, type UploadedPhoto} from './PhotoUpload';

/** Pictures of the device on their way to the image host, all at once. Nothing is tried again by itself. */
export class PhotoUploadTask {
  state: 'running' | 'complete' | 'failed' | 'cancelled' = 'running';
  /** Told with every step forward. */
  onProgress?: (percentage: number) => void;
  /** Of the latest attempt. */
  completion: Promise<UploadedPhoto[]>;
  private readonly uploads: PhotoUpload[];

  constructor(photos: Photo[], folder: string) {
    this.uploads = photos.map(photo => new PhotoUpload(photo, folder, () => this.onProgress?.(this.progress)));
    this.completion = this.start();
  }

  /** A whole percentage. The transfer counts a little more than the pictures, so it is held at 100. */
  get progress() {
    const sum = (of: 'written' | 'size') => this.uploads.reduce((total, upload) => total + upload[of], 0);
    return Math.min(100, Math.floor((sum('written') / (sum('size') || 1)) * 100));
  }

  /** Sends only what the host has not taken yet. */
  retry() {
    if (this.state === 'failed') this.completion = this.start();
  }

  cancel() {
    if (this.state === 'cancelled') return;
    this.state = 'cancelled';
    for (const upload of this.uploads) upload.cancel();
  }

  private start() {
    this.state = 'running';
    const completion = Promise.all(this.uploads.map(upload => upload.send()));
    const end = (state: PhotoUploadTask['state']) => () => {
      if (this.state === 'running') this.state = state;
    };
    completion.then(end('complete'), end('failed'));
    return completion;
  }
}
