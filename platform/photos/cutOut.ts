import {ImageManipulator, type ImageManipulatorContext, SaveFormat} from 'expo-image-manipulator';
import type {CropOptions, CropRect} from './types';

// The package's types for browsers name the class where its one object stands.
const manipulator = ImageManipulator as unknown as {manipulate(path: string): ImageManipulatorContext};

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
