import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {FORMS} from '@/constants/AppConstants/FORMS';
import {choosePicture} from '@/controllers/Photos/choosePicture';
import type {PictureChoice} from '@/controllers/Photos/PictureSave';
import {pictureParams} from '@/controllers/Photos/pictureParams';
import type {UploadKind} from '@/controllers/Photos/uploadFolder';
import {enqueue} from '@/core/enqueue';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {notifyFailure} from '@/model/controllers/notifyFailure';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {GENERIC_ERROR} from './fileDetails';
import {cancelPicture, isUploadingPicture, pictureInWork, savePicture} from './savePicture';
import {announceFile, storeFile} from './storedFiles';
import {ImageService, WorkspaceFileService} from './WorkspaceFileService';

type Params = ReturnType<typeof pictureParams>;
type Size = {width: number; height: number};

interface FileImage {
  title: string;
  suffix: string;
  folder: UploadKind;
  deviceCrop: Size;
  libraryCrop: Size;
  attach(fileId: string, params: Params): Promise<unknown>;
}

const {CROP} = FORMS.WORKSPACE_FILES;
const {_ACTION} = ANALYTICS_EVENT_NAMES;
const SQUARE = {width: CROP._SQUARE_IMAGE_CROP_RESOLUTION_SMALL, height: CROP._SQUARE_IMAGE_CROP_RESOLUTION_SMALL};

const COVER: FileImage = {
  title: 'Change cover image',
  suffix: '_ci',
  folder: 'cover',
  deviceCrop: {width: CROP._COVER_IMAGE_CROP_WIDTH, height: CROP._COVER_IMAGE_CROP_HEIGHT},
  libraryCrop: {width: 750, height: 300},
  attach: attachCover,
};

const LOGO: FileImage = {
  title: 'Change company logo',
  suffix: '_ii',
  folder: 'icon',
  deviceCrop: SQUARE,
  libraryCrop: SQUARE,
  attach: async (fileId, params) => storeFile(await WorkspaceFileService.saveIcon(fileId, params)),
};

/** The server creates an image record for the file. The crop needs a second request, which changes that record. */
async function attachCover(fileId: string, params: Params) {
  const file = await WorkspaceFileService.updateFileCoverImage(fileId, params);
  const {_id} = (file.workspace_file_image ?? {}) as {_id?: string};
  storeFile(file);
  if (!_id) throw {error: 'unexpected file image update response'};
  const images = await ImageService.updateImage(_id, params);
  const image = images.find(each => each._id === _id);
  if (!image) throw {error: 'unexpected image update response'};
  storeFile({_id: fileId, workspace_file_image: image});
}

/** The id of an upload. Cover and logo have different ids, so that one upload doesn't cancel the other. */
const idOf = (file: NonRealmWorkspaceFile, {suffix}: FileImage) => file.id + suffix;

export const coverInWork = (file: NonRealmWorkspaceFile) => pictureInWork(idOf(file, COVER));
export const logoInWork = (file: NonRealmWorkspaceFile) => pictureInWork(idOf(file, LOGO));

const saveImage = (file: NonRealmWorkspaceFile, kind: FileImage, choice: PictureChoice, page: string) =>
  savePicture(choice, {
    id: idOf(file, kind),
    page,
    folder: kind.folder,
    process: 'save_file_cover_image_process',
    savingText: `Saving ${file.type} image...`,
    failedText: 'Oops... failed to upload image',
    attach: (image, crop) =>
      enqueue(file.id, () => kind.attach(file.id, pictureParams('WorkspaceFileImage', image, crop))),
    tell: announceFile,
  });

function change(file: NonRealmWorkspaceFile, kind: FileImage, page: string, removal?: {title: string; run(): unknown}) {
  const save = (choice: PictureChoice) => {
    QNAnalyticsController.newTrackWithProperties(_ACTION, `selected_image_${kind.folder}`, {page});
    void saveImage(file, kind, choice, page);
  };
  const id = idOf(file, kind);
  return choosePicture({
    title: kind.title,
    deviceCrop: kind.deviceCrop,
    libraryCrop: kind.libraryCrop,
    analytics: {page, type: file.type + kind.suffix},
    removal: isUploadingPicture(id) ? {title: 'Cancel upload', run: () => cancelPicture(id)} : removal,
    onLibraryImage: save,
    onDevicePhoto: save,
  });
}

export const changeCover = (file: NonRealmWorkspaceFile, page: string) => change(file, COVER, page);

export const changeIcon = (file: NonRealmWorkspaceFile, page: string, canRemove = Boolean(file.headerIconImage)) =>
  change(
    file,
    LOGO,
    page,
    canRemove ? {title: "Don't show a logo on this file", run: () => deleteIcon(file)} : undefined,
  );

export async function deleteIcon(file: NonRealmWorkspaceFile) {
  try {
    storeFile(await enqueue(file.id, () => WorkspaceFileService.deleteIcon(file.id, file.headerIconImage?.id)));
    announceFile();
  } catch (error) {
    Log.log('deleteIcon', error);
    notifyFailure(error, GENERIC_ERROR);
  }
}
