import {CloudinaryImage} from '@/core/CloudinaryImage';
import {toSnakeCase} from '@/core/toSnakeCase';
import {entityWith} from './base/entityWith';
import {always, alwaysOr} from './base/fields';
import type {RawRecord} from './base/RawRecord';
import {readRaw} from './base/readRaw';

const ADDRESSES = ['cloudinaryUrl', 'url', 'cloudinaryPublicId', 'originalUrl'];
const PLACEHOLDER_WIDTH = 100;
const PLACEHOLDER_BLUR = 300;

const fields = {
  id: always<string>(),
  url: alwaysOr<string | null>(null),
  originalUrl: alwaysOr<string | null>(null),
  cloudinaryPublicId: alwaysOr<string | null>(null),
  height: alwaysOr<number | null>(null),
  name: alwaysOr<string | null>(null),
  width: alwaysOr<number | null>(null),
  positionH: alwaysOr<number | null>(null),
  positionW: alwaysOr<number | null>(null),
  positionX: alwaysOr<number | null>(null),
  positionY: alwaysOr<number | null>(null),
  isDefaultCompanyIcon: always<boolean | undefined>(),
};

export class NonRealmCoverImage extends entityWith(fields) {
  static readonly schema = {
    name: 'NonRealmCoverImage',
    primaryKey: 'id',
    properties: {
      id: 'string',
      cloudinaryPublicId: 'string?',
      originalUrl: 'string?',
      url: 'string?',
      height: 'int?',
      positionH: 'int?',
      positionW: 'int?',
      positionX: 'int?',
      positionY: 'int?',
      width: 'int?',
      name: 'string?',
    },
  } as const;

  /** An image without any URL can't be shown, so it isn't stored. */
  static accepts(raw: RawRecord) {
    return ADDRESSES.some(key => readRaw(raw, key));
  }

  getDataForServer() {
    const names = Object.keys(fields) as (keyof typeof fields)[];
    return Object.fromEntries(names.map(name => [toSnakeCase(name), this[name]]));
  }

  toImageServerParams() {
    const names = Object.keys(NonRealmCoverImage.schema.properties) as (keyof typeof fields)[];
    return Object.fromEntries(names.map(name => [name === 'id' ? '_id' : toSnakeCase(name), this[name]]));
  }

  toCloudinaryImage() {
    return new CloudinaryImage(this.cloudinaryPublicId, this.url, this.originalUrl);
  }

  croppedCloudinaryImage() {
    return this.toCloudinaryImage().crop(this.positionH, this.positionW, this.positionX, this.positionY);
  }

  croppedImageUrl() {
    return this.croppedCloudinaryImage().PNG();
  }

  blurredCroppedImageUrl() {
    return placeholder(this.croppedCloudinaryImage().chain());
  }

  blurredImageUrl() {
    return placeholder(this.toCloudinaryImage());
  }

  fullImageUrl() {
    return this.originalUrl || this.url || new CloudinaryImage(this.cloudinaryPublicId).toUrl();
  }

  /** A square image for screens with a high pixel density. */
  croppedImageUrlBySize(size: number) {
    return this.toCloudinaryImage().height(size).width(size).fill().highDpr().toUrl();
  }

  toObject(size: number) {
    return {
      id: this.id,
      cloudinaryPublicId: this.cloudinaryPublicId,
      fullImageUrl: this.fullImageUrl(),
      url: this.url,
      cloudinryImageUrl: this.toCloudinaryImage().scale().width(size).height(size).fill().PNG(),
      height: this.height,
      positionH: this.positionH,
      positionW: this.positionW,
      positionX: this.positionX,
      positionY: this.positionY,
      width: this.width,
      name: this.name,
    };
  }
}

const placeholder = (image: CloudinaryImage) => image.scale().width(PLACEHOLDER_WIDTH).blur(PLACEHOLDER_BLUR).PNG();
