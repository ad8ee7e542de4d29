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
  const {size} = await (await fetch(saved.uri)).blob();
  return {path: saved.uri, width: saved.width, height: saved.height, size, type: 'image/jpeg'};
}
