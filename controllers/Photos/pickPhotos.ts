import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {printDate} from '@/core/date/printDate';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {photos} from '@/platform/photos';
import type {CropOptions, Photo, PhotoOptions} from '@/platform/photos/types';

export interface PickAnalytics {
  page?: string;
  type?: string;
}

const {_TAPPED, _ACTION} = ANALYTICS_EVENT_NAMES;

/** Opens the device's photos. The answer is a list, also of a single photo. */
export function openImagePicker(options?: PhotoOptions, analytics?: PickAnalytics) {
  QNAnalyticsController.newTrackWithProperties(_TAPPED, 'select_photo', {...analytics});
  return photos.pick(options);
}

/** Opens the camera. The answer is a list of the one photo, so that both sources go the same way on. */
export async function takePhoto(options?: PhotoOptions, analytics?: PickAnalytics): Promise<Photo[]> {
  QNAnalyticsController.newTrackWithProperties(_TAPPED, 'take_photo', {...analytics});
  const photo = await photos.take(options);
  return [{...photo, filename: photo.filename ?? `image_${printDate(new Date(), 'YYYY-MM-DD_HHmmss')}`}];
}

/** The photo's own file stays the one to upload; `cropRect` tells which part of it to show. */
export async function openImageCropperAsSecondStage(
  photo: Photo,
  options: Omit<CropOptions, 'path'> = {},
  analytics?: PickAnalytics,
) {
  const croppedImage = await photos.crop({...options, path: photo.path});
  if (analytics) {
    QNAnalyticsController.newTrackWithProperties(_ACTION, `selected_image_${analytics.page}`, {...analytics});
  }
  return {...photo, cropRect: croppedImage.cropRect, croppedImage};
}
