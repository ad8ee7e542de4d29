/*
 * Gets photos from the phone's library or camera and turns the picker's assets into the app's own
 * `Photo`. A single photo then passes through `crop` if the caller asked for it, while several are
 * returned uncropped in the order of selection.
 */
import * as ImagePicker from 'expo-image-picker';
import {crop} from './crop';
import {mayUseCamera} from './mayUseCamera';
import type {Photo, PhotoOptions, Photos} from './types';

const photoOf = ({uri, width, height, fileSize, fileName, mimeType}: ImagePicker.ImagePickerAsset): Photo => ({
  path: uri,
  width,
  height,
  size: fileSize ?? 0,
  filename: fileName ?? undefined,
  type: mimeType,
});

/**
 * `path` comes after the spread so that the picked file is always the one cropped, whereas a
 * `type` in the options replaces the photo's own.
 */
const cropped = async (photo: Photo, options: PhotoOptions) =>
  options.cropping
    ? {...(await crop({type: photo.type, ...options, path: photo.path})), filename: photo.filename}
    : photo;

export const photos: Photos = {
  async pick(options = {}) {
    // A limit of 0 lets the member choose as many as the system allows.
    const {multiple = false, maxFiles = 0} = options;
    const {assets} = await ImagePicker.launchImageLibraryAsync({
      mediaTypes: ['images'],
      allowsMultipleSelection: multiple,
      selectionLimit: maxFiles,
      orderedSelection: true,
    });
    if (!assets?.length) throw {isCancelled: true};
    return multiple ? assets.map(photoOf) : [await cropped(photoOf(assets[0]), options)];
  },

  async take(options = {}) {
    if (!(await mayUseCamera())) throw {isCancelled: true};
    const {assets} = await ImagePicker.launchCameraAsync({
      mediaTypes: ['images'],
      cameraType: options.useFrontCamera ? ImagePicker.CameraType.front : ImagePicker.CameraType.back,
    });
    if (!assets?.length) throw {isCancelled: true};
    return cropped(photoOf(assets[0]), options);
  },

  crop,
};
