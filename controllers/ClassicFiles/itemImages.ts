/*
 * Attaches a picture to a service in a file and removes it again. Selecting opens a picture
 * chooser whose choice goes to `savePicture`, which gets the request as a callback and reports
 * progress through an app event; removing sends its request directly and shows its own notice.
 * Both queue their request under the file's id and store the file that the server answers with.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {choosePicture} from '@/controllers/Photos/choosePicture';
import type {PictureChoice} from '@/controllers/Photos/PictureSave';
import {pictureParams} from '@/controllers/Photos/pictureParams';
import {AppEventBus} from '@/core/AppEventBus';
import {enqueue} from '@/core/enqueue';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {notifyFailure} from '@/model/controllers/notifyFailure';
import {notices} from '@/navigation/notices';
import {cancelPicture, isUploadingPicture, savePicture} from './savePicture';
import {storeFile} from './storedFiles';
import {type ItemPlace, WorkspaceFileService} from './WorkspaceFileService';

const SQUARE = {width: 100, height: 100};
const PROCESS = 'save_service_image_process';
const MIN_NOTICE_SECONDS = 4;

/**
 * The service's id is also the key of its upload: `savePicture` gets it here, and the chooser
 * offers "Cancel upload" if an upload with this id is running at the moment the chooser opens.
 */
export function selectServiceImage(item: ItemPlace, page: string) {
  const {serviceId: id} = item;
  const save = (choice: PictureChoice) =>
    void savePicture(choice, {
      id,
      page,
      process: PROCESS,
      savingText: 'Saving image...',
      minSavingSeconds: MIN_NOTICE_SECONDS,
      failedText: 'Oops... failed to save image',
      // Storing the answer is part of the queued task, so the attachment counts as done only when
      // the file is stored too.
      attach: (image, crop) =>
        enqueue(item.fileId, async () =>
          storeFile(
            await WorkspaceFileService.updatePackageServiceImage(item, pictureParams('CoverImage', image, crop)),
          ),
        ),
      tell: news =>
        void AppEventBus.asyncEmit(EVENT.WORKSPACE_FILE._PAYABLE_SERVICE_IMAGE_SAVE_PROGRESS, {itemId: id, ...news}),
    });
  return choosePicture({
    title: 'attach from:',
    deviceCrop: SQUARE,
    libraryCrop: SQUARE,
    analytics: {page, type: 'workspace_file_service_image'},
    removal: isUploadingPicture(id) ? {title: 'Cancel upload', run: () => cancelPicture(id)} : undefined,
    onLibraryImage: save,
    onDevicePhoto: save,
  });
}

/** Resolves to false after showing an error. */
export async function deleteServiceImage(item: ItemPlace, page: string) {
  const track = (event: string) =>
    QNAnalyticsController.newTrackWithProperties(event, PROCESS, {page, step: 'remove_image'});
  // Kept in a variable because success has no message of its own and just hides this one. A
  // failure shows an error instead.
  const notice = notices.ongoing('Removing image...', MIN_NOTICE_SECONDS);
  try {
    // The `await` keeps a rejection inside the `try`; without it, the success would be tracked at
    // once and the error would escape.
    await enqueue(item.fileId, async () => storeFile(await WorkspaceFileService.deletePackageServiceImage(item)));
    notice.hide();
    track(ANALYTICS_EVENT_NAMES._SUCCESS);
    return true;
  } catch (error) {
    Log.log('deleteServiceImage', error);
    notifyFailure(error, 'oops... failed to remove image');
    track(ANALYTICS_EVENT_NAMES._ERROR);
    return false;
  }
}
