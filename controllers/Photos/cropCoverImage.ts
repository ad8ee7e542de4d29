import type {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import {photos} from '@/platform/photos';

interface CropSize {
  width: number;
  height: number;
  /** Crops the picture in its full size. This takes longer to load. */
  downloadFullImage?: boolean;
}

const MAX_WIDTH = 1200;
const MAX_HEIGHT = 1600;

/** Returns the crop in pixels of the full-size picture. */
export async function cropCoverImage(image: NonRealmCoverImage, {width, height, downloadFullImage}: CropSize) {
  const fits = Math.min(1, MAX_WIDTH / (image.width || MAX_WIDTH), MAX_HEIGHT / (image.height || MAX_HEIGHT));
  const scale = downloadFullImage ? 1 : fits;
  const path = downloadFullImage
    ? image.fullImageUrl()
    : image.toCloudinaryImage().height(MAX_HEIGHT).width(MAX_WIDTH).limit().PNG();
  const crop = await photos.crop({path: path ?? '', width, height});
  const {cropRect} = crop;
  if (!cropRect) return crop;

  const full = (length: number) => Math.round(length / scale);
  const {x, y} = cropRect;
  return {
    ...crop,
    cropRect: {x: full(x), y: full(y), width: full(cropRect.width), height: full(cropRect.height)},
  };
}
