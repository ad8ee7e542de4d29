import type {RefObject} from 'react';
import type {View} from 'react-native';
import {captureRef} from 'react-native-view-shot';

/** A picture of a view as it looks now. Resolves with the address of a PNG. */
export const captureView = (view: RefObject<View | null>) => captureRef(view, {format: 'png'});

/** The same as a JPEG in Base64. Where the view paints no ground, the phone's picture is black. */
export const captureAsJpeg = (view: RefObject<View | null>) =>
  captureRef(view, {format: 'jpg', quality: 0.9, result: 'base64'});
