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

/** In this order; a picture of the library needs only the last. */
export type PictureStep = 'upload_image' | 'save_image_to_library' | 'save_image_final';

interface Saving {
  /** Told as each step begins. The one that was told last has failed when the save rejects. */
  onStep?(step: PictureStep): void;
  /** Puts the picture in its place. Without a crop it shows what the library shows. */
  attach(image: NonRealmCoverImage, crop?: CropRect): Promise<unknown>;
}

/**
 * A chosen picture on its way to its place. A photo of the device goes over the image host and the library, and its
 * upload begins at once. What has succeeded is not done again when the member tries once more.
 */
export class PictureSave {
  /** Nothing once the library has the photo: it must not be taken from the host any more. */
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

  /** Whether the member, or the end of their session, has called the picture back: then a failed save is no failure. */
  get isCalledBack() {
    return this.isCancelled || !this.isMemberHere();
  }

  /** A photo that the library has kept stays there. */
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
    if (this.isCalledBack) throw new Error('The picture was called back');
  }
}
