/*
 * Uploads one photo to the image host and turns the response into the values with which the photo
 * is saved. send shares one promise among its callers: a successful one is kept, so later calls
 * don't upload again, and a failed one is dropped to allow a retry. During the transfer, `written`
 * grows and onProgress is called, so that an owner can add up several uploads. cancel is final for
 * the instance, and a new upload of the photo needs a new one.
 */
import {ApiKeys} from '@/core/ApiKeys';
import {Log} from '@/core/Log';
import {imageHosting} from '@/platform/integrations/imageHosting';
import type {CropRect, Photo} from '@/platform/photos/types';
import type {Upload} from '@/platform/upload/types';

interface HostedImage {
  secure_url: string;
  public_id: string;
  width: number;
  height: number;
  phash?: string;
  delete_token?: string;
}

const SUCCESS = 200;
/**
 * Read anew at each use, because the keys may arrive only while an upload is being prepared.
 */
const keys = () => ApiKeys.getApiKeysWrapper();

/**
 * Each run of other characters becomes one underscore: 'Our venue.png' is sent as 'Our_venue.png'.
 * The saved filename keeps its original form.
 */
const hostName = (filename: string) => filename.replace(/[^a-z\d.-]+/gi, '_');

/** The image host may have made the photo smaller. */
function scaledCrop(crop: CropRect | undefined, from: Photo, to: Pick<HostedImage, 'width' | 'height'>) {
  // Without both sizes there is no scale, and a width or height of 0 would lead to a division by
  // zero, so the crop stays as it is.
  if (!crop || !from.width || !from.height || !to.width || !to.height) return crop;
  // A photo of 900 × 600 that is stored as 450 × 300 gives 0.5 for both, so a crop at x 100 with
  // width 400 becomes x 50 with width 200.
  const [across, down] = [to.width / from.width, to.height / from.height];
  if (across === 1 || down === 1) return crop;
  return {
    x: Math.round(crop.x * across),
    y: Math.round(crop.y * down),
    width: Math.round(crop.width * across),
    height: Math.round(crop.height * down),
  };
}

export class PhotoUpload {
  /** The number of bytes that this attempt has sent. */
  written = 0;
  private hosted?: HostedImage;
  private transfer?: Upload;
  private sending?: Promise<HostedImage>;
  private isCancelled = false;

  constructor(
    private readonly photo: Photo,
    private readonly folder: string,
    private readonly onProgress: () => void,
  ) {}

  get size() {
    return this.photo.size;
  }

  private get filename() {
    // A path that ends with a slash has an empty last part; || replaces that too, which ?? would
    // not.
    return this.photo.filename ?? (this.photo.path.split('/').at(-1) || 'image');
  }

  /** Sends the photo, unless it is already being sent or the image host already has it. */
  async send() {
    // Set before the first await, so a second call made in the meantime joins the running
    // transfer.
    this.sending ??= this.transferToHost();
    try {
      return this.saveParams(await this.sending);
    } catch (error) {
      // A rejected promise left here would make each retry fail at once with the old error.
      this.sending = undefined;
      throw error;
    }
  }

  private async transferToHost() {
    this.written = 0;
    // The API keys are missing if the app has started without a connection.
    if (!keys()?.CLOUDINARY_CLOUD_NAME) await ApiKeys.updateAPIKeys();
    // cancel may have run while the keys were loading, when there was no transfer to stop yet.
    // Without this check, the upload would start after all.
    if (this.isCancelled) throw new Error('The upload was cancelled');
    this.transfer = this.start();
    const {status, body} = await this.transfer.completion;
    if (status !== SUCCESS || !body) throw new Error(`The image host responded with ${status}`);
    const hosted = JSON.parse(body) as HostedImage;
    this.hosted = hosted;
    // The last progress report may differ from the size of the photo, so a finished upload is
    // counted in full.
    this.written = this.size;
    this.onProgress();
    return hosted;
  }

  private start() {
    const {path, type = 'image/jpeg'} = this.photo;
    return imageHosting.upload({
      cloudName: keys()?.CLOUDINARY_CLOUD_NAME ?? '',
      uploadPreset: keys()?.CLOUDINARY_UPLOAD_PRESET ?? '',
      folder: this.folder,
      file: {path, name: hostName(this.filename), type},
      onProgress: written => {
        this.written = written;
        this.onProgress();
      },
    });
  }

  private saveParams({secure_url, public_id, width, height, phash}: HostedImage) {
    return {
      filename: this.filename,
      filesize: this.size,
      url: secure_url,
      cloudinary_url: secure_url,
      cloudinary_public_id: public_id,
      cloudinary_sub_account: 'quillnest',
      width,
      height,
      phash,
      cropRect: scaledCrop(this.photo.cropRect, this.photo, {width, height}),
    };
  }

  /** Stops the upload. A photo that has already arrived is deleted from the image host. */
  cancel() {
    // Never reset, so a later send can't start a transfer.
    this.isCancelled = true;
    this.transfer?.cancel();
    const token = this.hosted?.delete_token;
    // Forgotten before the deletion starts, so a second cancel finds no token and doesn't delete
    // again.
    this.hosted = undefined;
    this.sending = undefined;
    if (!token) return;
    // Not awaited: cancel returns at once, and a failed deletion is only logged.
    imageHosting
      .deleteByToken(keys()?.CLOUDINARY_CLOUD_NAME ?? '', token)
      .catch(error => Log.log('An uploaded image was not deleted from the image host', error));
  }
}

export type UploadedPhoto = Awaited<ReturnType<PhotoUpload['send']>>;
