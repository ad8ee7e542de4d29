import {HEIGHT, WIDTH} from '../../pictures/shapes';
import type {Image} from '../../records/images';
import {imageUrl} from '../../records/imageUrl';
import type {Block} from '../../records/smartFiles';

const WHOLE = {position_x: 0, position_y: 0};

/** Unless a part of the image was chosen, all of it is shown. */
export function pictureReport(image: Partial<Image> | null | undefined) {
  const url = image && imageUrl(image);
  if (!url) return null;
  const {width = WIDTH, height = HEIGHT} = image;
  return {
    _id: image.cloudinary_public_id ?? url,
    ...WHOLE,
    position_w: width,
    position_h: height,
    resize_ratio: 1,
    crop_ratio: '1:1',
    ...image,
    url,
  };
}

/** Older files only store the image's id at the image host. */
export const imageOfBlock = ({content = {}}: Block) =>
  (content.image ??
    (content.cloudinary_public_id
      ? {cloudinary_public_id: content.cloudinary_public_id}
      : null)) as Partial<Image> | null;
