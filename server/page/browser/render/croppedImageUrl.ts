import {HEIGHT, WIDTH} from '../../../pictures/shapes';
import type {Picture} from './image';

const HOST = '/image/upload/';

/** Older crops may be invalid, or reach beyond the image. */
function side(position: number, length: number, whole: number) {
  const from = Math.max(0, Math.round(position));
  return {from, length: Math.min(Math.round(length), whole - from)};
}

/** Only the image host can crop, so other images are loaded as a whole. */
export function croppedImageUrl({url, cloudinary_public_id, width = WIDTH, height = HEIGHT, ...at}: Picture) {
  const x = side(at.position_x, at.position_w, width);
  const y = side(at.position_y, at.position_h, height);
  const isWhole = x.length === width && y.length === height;
  if (!cloudinary_public_id || isWhole || !(x.length > 0 && y.length > 0)) return url;
  return url.replace(HOST, `${HOST}c_crop,x_${x.from},y_${y.from},w_${x.length},h_${y.length}/`);
}
