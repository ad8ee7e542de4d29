import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {photos} from '@/platform/photos';
import type {CropOptions, Photo, PhotoOptions} from '@/platform/photos/types';

export interface PickAnalytics {
  page?: string;
  type?: string;
  /** The source of the picture, such as 'camera'. */
  method?: string;
}

/** PNG keeps a transparent background, and at this size the file stays small even for a photo. */
export const LOGO = {type: 'image/png', longestSide: 800};

const {_TAPPED, _ACTION} = ANALYTICS_EVENT_NAMES;
const BACK_AFTER_MS = 1500;

/** Picking puts the app in the background for a moment. The app must not reload its data when it comes back. */
async function away<Picked>(pick: () => Promise<Picked>) {
  const {AppStateController} = await import('@/controllers/App/AppStateController');
  AppStateController.setIsForceIgnore(true, 'photos');
  try {
    return await pick();
  } finally {
    setTimeout(() => AppStateController.setIsForceIgnore(false, 'photos'), BACK_AFTER_MS);
  }
}

/** Resolves with a list, even for a single photo. */
export function openImagePicker(options?: PhotoOptions, analytics?: PickAnalytics) {
  QNAnalyticsController.newTrackWithProperties(_TAPPED, 'select_photo', {...analytics});
  return away(() => photos.pick(options));
}

/** Resolves with a list, like `openImagePicker`. */
export async function takePhoto(options?: PhotoOptions, analytics?: PickAnalytics): Promise<Photo[]> {
  QNAnalyticsController.newTrackWithProperties(_TAPPED, 'take_photo', {...analytics});
  const photo = await away(() => photos.take(options));
  return [{...photo, filename: photo.filename ?? `image_${formatWithPattern(new Date(), 'YYYY-MM-DD_HHmmss')}`}];
}

export const trackSelectedImage = (analytics: PickAnalytics) =>
  QNAnalyticsController.newTrackWithProperties(_ACTION, `selected_image_${analytics.page}`, {...analytics});

/** The upload still uses the whole photo, and `cropRect` says which part of it to show. */
export async function openImageCropperAsSecondStage(
  photo: Photo,
  options: Omit<CropOptions, 'path'> = {},
  analytics?: PickAnalytics,
) {
  const croppedImage = await photos.crop({type: photo.type, ...options, path: photo.path});
  if (analytics) trackSelectedImage(analytics);
  return {...photo, cropRect: croppedImage.cropRect, croppedImage};
}
