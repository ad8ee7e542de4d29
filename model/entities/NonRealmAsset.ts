/*
 * Describes an uploaded file by its addresses, type and size, and turns it into a Cloudinary image
 * where it is one. The name comes from the record or else from the address.
 */
import {CloudinaryImage} from '@/core/CloudinaryImage';
import {entityWith} from './base/entityWith';
import {always, alwaysOr, derived} from './base/fields';
import type {RawRecord} from './base/RawRecord';
import {readRaw} from './base/readRaw';

export class NonRealmAsset extends entityWith({
  id: always<string>(),
  url: alwaysOr<string | null>(null),
  assetName: derived<string | null>({initially: null}),
  /** "image" if the file is an image. */
  assetType: alwaysOr<string | null>(null),
  /** The extension of the file's name, such as "pdf". */
  fileType: alwaysOr<string | null>(null),
  s3url: alwaysOr<string | null>(null, 's3Url'),
  cloudinaryUrl: alwaysOr<string | null>(null),
  cloudinaryPublicId: alwaysOr<string | null>(null),
  /** In megabytes. */
  size: alwaysOr<number | null>(null),
}) {
  /**
   * A record whose id is missing or empty is not accepted.
   */
  static accepts(raw: RawRecord) {
    return Boolean(readRaw(raw, 'id'));
  }

  protected derive(raw: RawRecord) {
    // An empty name also falls back to the address.
    this.assetName = readRaw<string>(raw, 'assetName') || nameInAddress(this.url);
  }

  isImage() {
    // Cloudinary data makes it an image whatever its type says.
    return Boolean(this.cloudinaryPublicId || this.cloudinaryUrl) || this.assetType === 'image';
  }

  toCloudinaryImage() {
    return this.isImage() ? new CloudinaryImage(this.cloudinaryPublicId, this.cloudinaryUrl, this.url) : null;
  }
}

function nameInAddress(url: string | null) {
  const name = url?.split('/').at(-1);
  if (!name) return null;
  try {
    // Decoding can reveal another slash, hence the second split: "a/b%2Fc.png" gives "b%2Fc.png",
    // then "b/c.png" and finally "c.png".
    return decodeURIComponent(name).split('/').at(-1) as string;
  } catch {
    return name; // the URL has an invalid "%"
  }
}
