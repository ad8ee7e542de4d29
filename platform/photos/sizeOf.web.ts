/*
 * Turns the callbacks of `Image.getSize` into a promise, which rejects on failure.
 */
import {Image} from 'react-native';
import type {Size} from './cropGeometry';

export const sizeOf = (path: string) =>
  new Promise<Size>((resolve, reject) => {
    Image.getSize(path, (width, height) => resolve({width, height}), reject);
  });
