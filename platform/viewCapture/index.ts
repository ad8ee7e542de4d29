import type {RefObject} from 'react';
import type {View} from 'react-native';
import {captureRef} from 'react-native-view-shot';

/** Resolves with the URL of a PNG. */
export const captureView = (view: RefObject<View | null>) => captureRef(view, {format: 'png'});

/** A JPEG in Base64. On phones, areas without a background color are black. */
export const captureAsJpeg = (view: RefObject<View | null>) =>
  captureRef(view, {format: 'jpg', quality: 0.9, result: 'base64'});
