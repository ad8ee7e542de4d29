/*
 * Describes images and attachments, and builds an image with a new id from the loosely typed
 * fields of a request.
 */
import {newId} from '../storage/ids';

export type Image = {
  _id: string;
  cloudinary_public_id?: string;
  url?: string;
  original_url?: string;
  name?: string;
  width?: number;
  height?: number;
  position_x?: number;
  position_y?: number;
  position_w?: number;
  position_h?: number;
  is_default_company_icon?: boolean;
};

export type Attachment = {
  _id: string;
  url: string;
  asset_name: string;
  asset_type: 'image' | 'document';
  file_type: string;
  /** The size in megabytes. */
  size: number;
  cloudinary_public_id?: string;
  cloudinary_url?: string;
  s3_url?: string;
};

/** Reads an image from a request. The app sends either our own keys or those of the image host. */
export function imageFrom(sent: Record<string, unknown>): Image {
  // The first key that holds a string wins, even an empty one. Without any, the result is
  // undefined in spite of the cast.
  const textOf = (...keys: string[]) => keys.map(key => sent[key]).find(value => typeof value === 'string') as string;
  // Sizes and positions that aren't numbers are left out, so a numeric string such as '300' is
  // dropped.
  const numbers = ['width', 'height', 'position_x', 'position_y', 'position_w', 'position_h']
    .filter(key => typeof sent[key] === 'number')
    .map(key => [key, sent[key]]);
  // With both `secure_url` and `url`, the first becomes the image's `url` and the second its
  // `original_url`. A lone `secure_url` fills both.
  const address = textOf('secure_url', 'url', 'original_url');
  return {
    _id: newId(),
    cloudinary_public_id: textOf('cloudinary_public_id', 'public_id'),
    url: address,
    original_url: textOf('url', 'original_url') ?? address,
    name: textOf('name', 'original_filename'),
    ...Object.fromEntries(numbers),
  };
}
