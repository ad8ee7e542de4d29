/*
 * Cuts down the styles and images that the app sends to plain values, and images also to known
 * properties, before they are merged or returned.
 */
import type {Json} from '../../http/Input';
import type {Image} from '../../records/images';

const isPlain = (value: unknown) => value === null || ['string', 'number', 'boolean'].includes(typeof value);

/** Styles that aren't sent keep their values. */
export const mergeStyles = (held: Json | undefined, sent: Json): Json => ({
  ...held,
  ...Object.fromEntries(Object.entries(sent).filter(([, value]) => isPlain(value))),
});

const IMAGE_KEYS = [
  ...['_id', 'cloudinary_public_id', 'url', 'original_url', 'name', 'crop_ratio'],
  ...['width', 'height', 'position_x', 'position_y', 'position_w', 'position_h', 'resize_ratio', 'border_radius'],
];

/** Without a URL or id, the image is removed. */
export function imageFromApp(sent: Json | null): Partial<Image> | null {
  // Missing input becomes an empty list, so null and an empty object both end as null. With {name:
  // 'Lake'} the result is null too, as a name alone gives no picture.
  const kept = Object.entries(sent ?? {}).filter(([key, value]) => IMAGE_KEYS.includes(key) && isPlain(value));
  const image: Partial<Image> = Object.fromEntries(kept);
  return image.url || image.cloudinary_public_id ? image : null;
}
