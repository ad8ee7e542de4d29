/*
 * Picks an image's address: by its `cloudinary_public_id` under our own origin, else `url`, else
 * `original_url`, else null.
 */
import {OWN_ORIGIN} from '../http/ownOrigin';
import type {Image} from './images';

export function imageUrl({cloudinary_public_id, url, original_url}: Partial<Image> = {}) {
  if (cloudinary_public_id) return `${OWN_ORIGIN}/quillnest/image/upload/v1/${cloudinary_public_id}.jpg`;
  return url ?? original_url ?? null;
}
