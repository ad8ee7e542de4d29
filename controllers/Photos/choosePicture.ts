/*
 * Offers the sources of a picture in an action sheet and hands the result to one of two callbacks.
 * A photo from the device or camera is picked, cropped and then passed to `onDevicePhoto`. A
 * library picture arrives later, through the list picker's callback, and goes to `onLibraryImage`.
 * Nothing is uploaded or saved here.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {openListPicker} from '@/controllers/Library/openListPicker';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {wait} from '@/core/wait';
import {CompanyController} from '@/model/controllers/CompanyController';
import type {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import type {Photo} from '@/platform/photos/types';
import {notifyPhotoFailure} from './notifyPhotoFailure';
import {PHOTO_SOURCES} from './photoMenus';
import {
  openImageCropperAsSecondStage,
  openImagePicker,
  type PickAnalytics,
  takePhoto,
  trackSelectedImage,
} from './pickPhotos';

type Size = {width: number; height: number};

export interface LibraryChoice {
  image: NonRealmCoverImage;
  crop?: Photo;
}

/**
 * `PictureSave` tells the two choices apart by the key `image`, so this type must not get a field
 * of that name.
 */
export interface DeviceChoice {
  /**
   * The whole photo, with the chosen part in `cropRect`.
   */
  photo: Photo;
  /**
   * The cropped image as a picture of its own.
   */
  crop: Photo;
}

interface PictureChoice {
  title: string;
  /** The sizes to which a photo of the device and a picture of the library are cropped. */
  deviceCrop: Size;
  libraryCrop: Size;
  analytics?: PickAnalytics;
  removal?: {title: string; run(): unknown};
  onLibraryImage(choice: LibraryChoice): void;
  onDevicePhoto(choice: DeviceChoice, source: 'device' | 'camera'): void;
}

export function choosePicture({title, analytics, removal, ...choice}: PictureChoice) {
  const cropped = (source: 'device' | 'camera') => async () => {
    const [picked] = await (source === 'camera' ? takePhoto({}, analytics) : openImagePicker({}, analytics));
    // Taking `croppedImage` out leaves the whole photo with its `cropRect`. Without `analytics`,
    // the third argument stays undefined and the selection isn't reported.
    const {croppedImage: crop, ...photo} = await openImageCropperAsSecondStage(
      picked,
      choice.deviceCrop,
      analytics && {...analytics, method: source === 'camera' ? 'camera' : 'device_photos'},
    );
    choice.onDevicePhoto({photo, crop}, source);
  };
  const options = [
    {...PHOTO_SOURCES.library, run: async () => openLibrary(choice, analytics)},
    {...PHOTO_SOURCES.device, run: cropped('device')},
    {...PHOTO_SOURCES.camera, run: cropped('camera')},
    ...(removal ? [{title: removal.title, isDestructive: true, run: async () => removal.run()}] : []),
  ];
  return ActionSheetPresenter.showActionSheetWithOptions({title, options}, ({run}) => {
    // The sheet's callback doesn't return this promise, so a rejection has to be caught here. As
    // each `run` is async, even a synchronous throw in `removal.run` ends up here.
    run().catch(notifyPhotoFailure);
  });
}

function openLibrary({libraryCrop, onLibraryImage}: Omit<PictureChoice, 'title'>, analytics?: PickAnalytics) {
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'select_from_library', {...analytics});
  return openListPicker('Library photos', {
    selectMultiple: false,
    imageCropParams: libraryCrop,
    // A function, so the images are read when it is called. Without a connected company the list
    // is empty.
    imageDataSource: () => CompanyController.getConnectedCompany()?.getCoverImages() ?? [],
    async callback(entry, chooserId) {
      // An entry of another type is ignored, but the chooser still closes.
      if (entry.type === 'image') {
        if (analytics) trackSelectedImage({...analytics, method: 'library_image'});
        onLibraryImage({image: entry.item, crop: entry.croppedImage});
      }
      await wait(300); // waits until the crop screen has closed
      NavigationAdapter.dismissModal(chooserId, 'library photo');
    },
  });
}
