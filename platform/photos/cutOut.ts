import {SaveFormat} from 'expo-image-manipulator';
import {manipulator} from './manipulator';
import type {CropOptions, CropRect} from './types';

/**
 * These types may have a transparent background, which JPEG would make black, so the result is a PNG. WebP is not in
 * the list: most WebP images are photos, which are twenty times larger as PNG.
 */
const CLEAR = ['image/png', 'image/gif', 'image/svg+xml'];

export async function cutOut(options: CropOptions, {x, y, ...part}: CropRect) {
  const {path, type = '', width, height, longestSide = Infinity, compressImageQuality = 0.9} = options;
  const context = manipulator.manipulate(path).crop({originX: x, originY: y, ...part});
  const scale = longestSide / Math.max(part.width, part.height);
  if (width && height && !options.freeStyleCropEnabled) context.resize({width, height});
  else if (scale < 1) context.resize({width: Math.round(part.width * scale), height: Math.round(part.height * scale)});
  const picture = await context.renderAsync();
  const format = CLEAR.includes(type) ? SaveFormat.PNG : SaveFormat.JPEG;
  const saved = await picture.saveAsync({format, compress: compressImageQuality});
  // `arrayBuffer` and not `blob`, for which a phone converts the file to Base64.
  const {byteLength: size} = await (await fetch(saved.uri)).arrayBuffer();
  return {path: saved.uri, width: saved.width, height: saved.height, size, type: `image/${format}`};
}
