import {EVENT} from '@/constants/AppConstants/EVENT';
import type {DeviceChoice, LibraryChoice} from '@/controllers/Photos/choosePicture';
import {PhotosController} from '@/controllers/Photos/PhotosController';
import type {UploadedPhoto} from '@/controllers/Photos/PhotoUpload';
import type {PhotoUploadTask} from '@/controllers/Photos/PhotoUploadTask';
import {AppEventBus} from '@/core/AppEventBus';
import {Log} from '@/core/Log';
import {CompanyController} from '@/model/controllers/CompanyController';
import type {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import type {NonRealmEvent} from '@/model/entities/NonRealmEvent';
import {hideInAppNotification} from '@/navigation/hideInAppNotification';
import {notices} from '@/navigation/notices';
import type {CropRect} from '@/platform/photos/types';
import {EventController} from './EventController';

const {_MSG_SAVE_IMAGE, _MSG_SAVE_PROJECT} = EVENT.PROJECT.EDIT.NOTIFICATION;

/**
 * Saves one edit of a project: a new cover first, then the details. What has succeeded is not done again when the
 * member tries once more.
 */
export class EventEditController {
  /** Percentage of the photo on its way; nothing when none is. */
  onUploadProgress?: (percentage?: number) => void;
  private upload?: PhotoUploadTask;
  private uploaded?: UploadedPhoto;
  private cover?: {image: NonRealmCoverImage; crop?: CropRect};

  /** The upload begins at once, while the member goes on with the form. */
  devicePhotoSelected({photo}: DeviceChoice) {
    this.forgetCover();
    const companyId = CompanyController.getConnectedCompanyId() ?? '';
    const upload = PhotosController.uploadDevicePhotos([photo], 'cover', companyId);
    upload.onProgress = percentage => this.onUploadProgress?.(percentage);
    this.upload = upload;
    this.onUploadProgress?.(0);
  }

  libraryPhotoSelected({image, crop}: LibraryChoice) {
    this.forgetCover();
    this.cover = {image, crop: crop?.cropRect};
  }

  /** Stops what is on its way. A photo that the library has kept stays there. */
  forgetCover() {
    this.upload?.cancel();
    this.upload = undefined;
    this.uploaded = undefined;
    this.cover = undefined;
    this.onUploadProgress?.();
  }

  /** Whether the photo can still be called back while a save waits for it. */
  get isUploading() {
    return this.upload?.state === 'running';
  }

  /**
   * Resolves with whether all is saved; the member has been told otherwise. The details are read when their turn comes:
   * the member goes on typing while a photo is uploaded.
   */
  async save(event: NonRealmEvent, readChanges: () => object, workspaceId: string) {
    const steps: [failure: string, step: () => Promise<unknown>][] = [
      ['Oops... failed to upload image', () => this.finishUpload()],
      ['Oops... failed to upload image', () => this.saveToLibrary()],
      ['Oops... failed to save image', () => this.setCover(event)],
      ['Oops... failed to save project details', () => this.saveDetails(event, readChanges(), workspaceId)],
    ];
    for (const [failure, step] of steps) {
      const {upload} = this;
      try {
        await step();
      } catch (error) {
        Log.log(failure, error);
        if (upload?.state === 'cancelled') hideInAppNotification();
        else notices.error(failure);
        return false;
      }
    }
    hideInAppNotification();
    void AppEventBus.asyncEmit(EVENT.MODAL._REFRESH_WORKSPACE);
    void AppEventBus.asyncEmit(EVENT.PIPELINE._UPDATED);
    return true;
  }

  private async finishUpload() {
    if (!this.upload) return;
    this.upload.retry();
    if (this.isUploading) notices.ongoing('Uploading image...');
    [this.uploaded] = await this.upload.completion;
    this.onUploadProgress?.();
  }

  private async saveToLibrary() {
    if (!this.uploaded) return;
    notices.ongoing(_MSG_SAVE_IMAGE);
    const {cropRect: crop, ...photo} = this.uploaded;
    this.cover = {image: await CompanyController.saveImageToLibrary(photo), crop};
    // From here on it is the library's: nothing may take it from the host again.
    this.uploaded = undefined;
    this.upload = undefined;
  }

  private async setCover(event: NonRealmEvent) {
    if (!this.cover) return;
    notices.ongoing(_MSG_SAVE_PROJECT);
    await EventController.updateProjectCoverImage(event, this.cover.image, this.cover.crop);
    this.cover = undefined;
  }

  private async saveDetails(event: NonRealmEvent, changes: object, workspaceId: string) {
    notices.ongoing(_MSG_SAVE_PROJECT);
    await EventController.updateEventDetails(event.id, changes, workspaceId);
  }
}
