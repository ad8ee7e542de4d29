/*
 * Builds the menus from which a member picks or takes photos, and turns the outcome into one
 * promise. The chosen option runs a function from `pickPhotos`, whose result settles that promise.
 * The composer's menu is the same menu with a fixed title and order, plus a check of the shared
 * `uploads` map that blocks picking while an upload is running.
 */
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {InAppNotification} from '@/navigation/InAppNotification';
import type {ListPickerData} from '@/navigation/ListPickerData';
import type {Photo, PhotoOptions} from '@/platform/photos/types';
import {openImagePicker, type PickAnalytics, takePhoto} from './pickPhotos';
import {uploads} from './runningUploads';

export const PHOTO_SOURCES = {
  library: {title: 'Select from Quillnest Library', icon: 'library'},
  device: {title: 'Select from device photos', icon: 'image'},
  camera: {title: 'Take new photo', icon: 'camera'},
};

/**
 * Keeps the order of the keys above: library, device, camera.
 */
export const PHOTO_OPTIONS = Object.values(PHOTO_SOURCES);

interface PhotoMenu {
  title: string;
  cameraOptions?: PhotoOptions;
  pickerOptions?: PhotoOptions;
  analytics?: PickAnalytics;
  menuAnalytics?: ListPickerData['analytics'];
  /** If set, the menu also has an option for the company's library. */
  onLibraryPress?(): void;
  isCameraLast?: boolean;
  /** If it returns false, neither the camera nor the device's photos open. */
  canPick?(): boolean;
}

/** If the member closes the menu, the promise never settles. */
export const openImagePickerMenu = ({title, analytics, menuAnalytics, ...menu}: PhotoMenu) =>
  new Promise<Photo[]>((resolve, reject) => {
    const {library, device, camera} = PHOTO_SOURCES;
    const {onLibraryPress, canPick = () => true} = menu;
    // Wraps a source so that `canPick` is asked when the option is tapped, not when the menu
    // opens. If it refuses, the promise stays pending. The library option doesn't pass through
    // here: it skips the check, and it too leaves the promise pending.
    const from = (pick: () => Promise<Photo[]>) => () => {
      if (canPick()) pick().then(resolve, reject);
    };
    const fromDevice = {...device, run: from(() => openImagePicker(menu.pickerOptions, analytics))};
    const fromCamera = {...camera, run: from(() => takePhoto(menu.cameraOptions, analytics))};
    const options = [
      ...(onLibraryPress ? [{...library, run: onLibraryPress}] : []),
      ...(menu.isCameraLast ? [fromDevice, fromCamera] : [fromCamera, fromDevice]),
    ];
    const sheet = {title, options, analytics: menuAnalytics};
    // This `catch` covers the sheet itself. A failed pick reaches `reject` through `from`.
    ActionSheetPresenter.showActionSheetWithOptions(sheet, ({run}) => run()).catch(reject);
  });

/**
 * The omitted fields are set by `openComposerImagePickerMenu`. Analytics are required because the
 * menu's own event is built from them.
 */
interface ComposerPhotoMenu extends Omit<PhotoMenu, 'title' | 'canPick' | 'menuAnalytics' | 'isCameraLast'> {
  analytics: {page: string; type: string};
}

/** For emails and the library. Opens neither photos nor camera while another upload is running. */
export const openComposerImagePickerMenu = (menu: ComposerPhotoMenu) =>
  openImagePickerMenu({
    ...menu,
    title: 'Add new image',
    isCameraLast: true,
    menuAnalytics: {eventName: menu.analytics.type, pageName: menu.analytics.page},
    canPick() {
      const isFree = !isTasksInProgress();
      if (!isFree) uploadInProgressAlert();
      return isFree;
    },
  });

/**
 * Ended uploads stay in the map, so its size says nothing about running ones and the state has to
 * be checked.
 */
export const isTasksInProgress = () => [...uploads.values()].some(({state}) => state === 'running');

export const uploadInProgressAlert = () =>
  new InAppNotification().text('Upload is already in progress').navigationBarDark().duration(1.5).show();
