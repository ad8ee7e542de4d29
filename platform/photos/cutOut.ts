import {SaveFormat} from 'expo-image-manipulator';
import {manipulator} from './manipulator';
import type {CropOptions, CropRect} from './types';

export async function cutOut(
  {path, width, height, compressImageQuality = 0.9}: CropOptions,
  {x, y, ...part}: CropRect,
) {
  const context = manipulator.manipulate(path).crop({originX: x, originY: y, ...part});
  if (width && height) context.resize({width, height});
  const picture = await context.renderAsync();
  const saved = await picture.saveAsync({format: SaveFormat.JPEG, compress: compressImageQuality});
  const {byteLength: size} = await (await fetch(saved.uri)).arrayBuffer(); // a phone makes a Blob by way of Base64
  return {path: saved.uri, width: saved.width, height: saved.height, size, type: 'image/jpeg'};
}
