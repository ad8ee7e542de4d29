import {SaveFormat} from 'expo-image-manipulator';
import {manipulator} from './manipulator';
import type {CropOptions, CropRect} from './types';

/** JPEG would paint a transparent ground black. WebP is left out: it is mostly photos, and they grow twentyfold as PNG. */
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
  const {byteLength: size} = await (await fetch(saved.uri)).arrayBuffer(); // a phone makes a Blob by way of Base64
  return {path: saved.uri, width: saved.width, height: saved.height, size, type: `image/${format}`};
}
