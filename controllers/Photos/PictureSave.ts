import {createSessionCheck} from '@/core/createSessionCheck';
import {mayHaveSucceeded} from '@/core/mayHaveSucceeded';
import {CompanyController} from '@/model/controllers/CompanyController';
import type {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import type {CropRect} from '@/platform/photos/types';
import type {DeviceChoice, LibraryChoice} from './choosePicture';
import type {PhotoUploadTask} from './PhotoUploadTask';
import {startUpload} from './startUpload';
import type {UploadKind} from './uploadFolder';

export type PictureChoice = DeviceChoice | LibraryChoice;

/** The steps of a save, in this order. A picture from the library needs only the last one. */
export type PictureStep = 'upload_image' | 'save_image_to_library' | 'save_image_final';

interface Saving {
  /** Called at the start of each step. If the save rejects, the last reported step has failed. */
  onStep?(step: PictureStep): void;
  /** Uses the picture, for example as a project's cover. Without `crop`, it shows the same part as in the library. */
  attach(image: NonRealmCoverImage, crop?: CropRect): Promise<unknown>;
}

/** Saves a picture that the member has chosen. After a failure, `save` doesn't repeat the steps that have succeeded. */
export class PictureSave {
  /** Undefined after the library has saved the photo, because `cancel` must not delete it any more. */
  upload?: PhotoUploadTask;
  private picture?: {image: NonRealmCoverImage; crop?: CropRect};
  private isCancelled = false;
  private readonly isMemberHere = createSessionCheck();

  constructor(choice: PictureChoice, page?: string, modelType: UploadKind = 'cover') {
    if ('image' in choice) {
      this.picture = {image: choice.image, crop: choice.crop?.cropRect};
    } else {
      this.upload = startUpload({
        images: [choice.photo],
        modelType,
        modelId: CompanyController.getConnectedCompanyId() ?? '',
        analyticsParams: {page},
      });
    }
  }

  get isUploading() {
    return this.upload?.state === 'running';
  }

  /** Whether the member has cancelled, logged out or switched to another company. Then a failed save shows no error. */
  get isCalledBack() {
    return this.isCancelled || !this.isMemberHere();
  }

  /** A photo that the library has already saved stays there. */
  cancel() {
    this.isCancelled = true;
    this.upload?.cancel();
  }

  async save({onStep, attach}: Saving) {
    if (this.upload) {
      this.upload.retry();
      if (this.isUploading) onStep?.('upload_image');
      const [photo] = await this.upload.completion;
      this.goOn();
      onStep?.('save_image_to_library');
      this.picture = await this.keep(photo);
    }
    this.goOn();
    if (!this.picture) return;
    onStep?.('save_image_final');
    await attach(this.picture.image, this.picture.crop);
    this.picture = undefined;
  }

  private async keep({cropRect: crop, ...photo}: Awaited<PhotoUploadTask['completion']>[number]) {
    const {upload} = this;
    this.upload = undefined;
    try {
      return {image: await CompanyController.saveImageToLibrary(photo), crop};
    } catch (error) {
      if (mayHaveSucceeded(error)) upload?.keepAtHost();
      this.upload = upload;
      throw error;
    }
  }

  private goOn() {
    if (this.isCalledBack) throw new Error('The upload was canceled');
  }
}
