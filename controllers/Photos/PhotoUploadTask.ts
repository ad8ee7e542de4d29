import {Uuid} from '@/core/Uuid';
import {Listeners} from '@/platform/Listeners';
import type {Photo} from '@/platform/photos/types';
import {PhotoUpload, type UploadedPhoto} from './PhotoUpload';

const ALMOST = 99;

/** Photos that have failed are sent again only by `retry`. */
export class PhotoUploadTask {
  readonly id = Uuid.generateJobId();
  state: 'running' | 'complete' | 'failed' | 'cancelled' = 'running';
  /** Emits whenever the progress changes, and at the start and the end of each attempt. */
  readonly moved = new Listeners<PhotoUploadTask>();
  completion: Promise<UploadedPhoto[]>;
  private readonly uploads: PhotoUpload[];
  private isInUse = false;

  constructor(photos: Photo[], folder: string) {
    this.uploads = photos.map(photo => new PhotoUpload(photo, folder, () => this.moved.emit(this)));
    this.completion = this.start();
  }

  get count() {
    return this.uploads.length;
  }

  get sizeInKB() {
    return this.uploads.reduce((total, {size}) => total + Math.floor(size / 1024), 0);
  }

  /** In whole percent. Stays at 99 until the image host has confirmed all photos. */
  get progress() {
    if (this.state === 'complete') return 100;
    const sum = (of: 'written' | 'size') => this.uploads.reduce((total, upload) => total + upload[of], 0);
    return Math.min(ALMOST, Math.floor((sum('written') / (sum('size') || 1)) * 100));
  }

  /** Sends only the photos that the image host doesn't have yet. */
  retry() {
    if (this.state !== 'failed') return;
    this.completion = this.start();
    this.moved.emit(this);
  }

  /** For a save whose response was lost: the server may use the photos, so `cancel` must not delete them. */
  keepAtHost() {
    this.isInUse = true;
  }

  cancel() {
    if (this.state === 'cancelled' || this.isInUse) return;
    this.state = 'cancelled';
    for (const upload of this.uploads) upload.cancel();
    this.moved.emit(this);
  }

  private start() {
    this.state = 'running';
    const completion = Promise.all(this.uploads.map(upload => upload.send()));
    const end = (state: PhotoUploadTask['state']) => () => {
      if (this.state !== 'running' || this.completion !== completion) return;
      this.state = state;
      this.moved.emit(this);
    };
    completion.then(end('complete'), end('failed'));
    return completion;
  }
}
