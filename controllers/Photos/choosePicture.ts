import {Screens} from '@/constants/Screens';
import {Log} from '@/core/Log';
import {wait} from '@/core/wait';
import {CompanyController} from '@/model/controllers/CompanyController';
import type {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {photos} from '@/platform/photos';
import type {Photo} from '@/platform/photos/types';

type Size = {width: number; height: number};

/** A picture of the business's library, and the part of it to show. */
export interface LibraryChoice {
  image: NonRealmCoverImage;
  crop?: Photo;
}

/** The file to upload, and the part of it to show. */
export interface DeviceChoice {
  photo: Photo;
  crop: Photo;
}

interface PictureChoice {
  title: string;
  /** The shape of what is cut out of a photo, and of a picture of the library. */
  deviceCrop: Size;
  libraryCrop: Size;
  onLibraryImage(choice: LibraryChoice): void;
  onDevicePhoto(choice: DeviceChoice, source: 'device' | 'camera'): void;
}

/** Offers the three sources of a picture. A member who changes their mind is not asked why. */
export function choosePicture({title, deviceCrop, libraryCrop, onLibraryImage, onDevicePhoto}: PictureChoice) {
  const cropped = (source: 'device' | 'camera') => async () => {
    const [photo] = source === 'camera' ? [await photos.take()] : await photos.pick();
    const crop = await photos.crop({...deviceCrop, path: photo.path});
    onDevicePhoto({photo: {...photo, cropRect: crop.cropRect}, crop}, source);
  };
  const options = [
    {title: 'Select from Quillnest Library', icon: 'library', run: () => openLibrary(libraryCrop, onLibraryImage)},
    {title: 'Select from device photos', icon: 'image', run: cropped('device')},
    {title: 'Take new photo', icon: 'image', run: cropped('camera')},
  ];
  return ActionSheetPresenter.showActionSheetWithOptions({title, options}, ({run}) => {
    run().catch(error => Log.log('No picture was chosen', error));
  });
}

const openLibrary = (imageCropParams: Size, onChosen: PictureChoice['onLibraryImage']) =>
  openModal({
    name: PrivateRoutes.FileChooserList,
    title: 'Library photos',
    closeId: Screens.COMPOSER.LIBRARY_FILES._CLOSE,
    options: {modalPresentationStyle: 'fullScreen'},
    passProps: {
      data: {
        isModal: true,
        selectMultiple: false,
        imageCropParams,
        imageDataSource: () => CompanyController.getConnectedCompany()?.getCoverImages() ?? [],
        async callback(entry, chooserId) {
          if (entry.type === 'image') onChosen({image: entry.item, crop: entry.croppedImage});
          await wait(300); // the crop screen is still leaving
          NavigationAdapter.dismissModal(chooserId, 'library photo');
        },
      },
    },
  });
