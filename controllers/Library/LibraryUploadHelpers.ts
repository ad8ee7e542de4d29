/*
 * Uploads photos and saves them in the company's library, while notices, events and analytics tell
 * how it goes. `uploadImages` checks the sizes, has a single photo cropped and hands over to
 * `uploadImageToLibrary`, which uploads everything, saves the photos one by one and then calls
 * `onSaved`. The library screen follows through the events `start`, `progress` and `done`.
 * `showInLibrary` refreshes the library after a success, and also after a failure that the member
 * is told about.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import type {LibraryAttachment} from '@/controllers/Emails/AttachmentsObject';
import {notifyPhotoFailure} from '@/controllers/Photos/notifyPhotoFailure';
import {openImageCropperAsSecondStage, type PickAnalytics} from '@/controllers/Photos/pickPhotos';
import {showUploadNotice} from '@/controllers/Photos/showUploadNotice';
import {startUpload} from '@/controllers/Photos/startUpload';
import {AppEventBus} from '@/core/AppEventBus';
import {createSessionCheck} from '@/core/createSessionCheck';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {CompanyController} from '@/model/controllers/CompanyController';
import {CompanyStoreController} from '@/model/controllers/CompanyStoreController';
import type {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import {InAppNotification} from '@/navigation/InAppNotification';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {notices} from '@/navigation/notices';
import type {Photo} from '@/platform/photos/types';

const {_ACTION, _SUCCESS} = ANALYTICS_EVENT_NAMES;
/**
 * 15,728,640 bytes. A photo of exactly this size is accepted. The error text below names the limit
 * too, so both must change together.
 */
const MAX_BYTES = 15 * 1024 * 1024;

/**
 * Not shown yet: the caller still picks `error()` or `success()` and calls `show()`.
 */
const message = (text: string) => new InAppNotification().text(text).thickBarIOS().duration(4);
export const displayUploadMaxSizeError = () =>
  message('One or more files are too big to upload. The max size allowed is 15MB.').error().show();

/** These attachments stay in the email when the member changes the choice from the library. */
export const filterAttachmentsFromDevice = (entries: LibraryAttachment[] = []) =>
  entries.filter(({isFromCompanyLibrary}) => !isFromCompanyLibrary);

const updateLibraryScreen = (news: Parameters<typeof AppEventBus.syncEmit<typeof EVENT.COMPANY_LIBRARY._UPLOAD>>[1]) =>
  AppEventBus.syncEmit(EVENT.COMPANY_LIBRARY._UPLOAD, news);

/** Never rejects: after a failure, the photos that are already saved stay, and the member sees an error message. */
export async function uploadImageToLibrary(
  images: Photo | Photo[] | undefined,
  analytics: PickAnalytics,
  onSaved?: (saved: NonRealmCoverImage[]) => unknown,
  showProgress = false,
) {
  const photos = [images ?? []].flat();
  // An empty choice counts as a dismissal: it is tracked, and neither events nor `onSaved` follow.
  if (!photos.length) {
    QNAnalyticsController.newTrackWithProperties(_ACTION, 'dismiss_attach_photos_modal', {...analytics});
    return;
  }
  // Created before the upload and asked after a failure, so that no error appears once the session
  // has changed.
  const isMemberHere = createSessionCheck();
  const upload = startUpload({
    images: photos,
    modelType: 'cover',
    modelId: CompanyController.getConnectedCompanyId() ?? '',
    onProgressEvent: EVENT.COMPOSER._UPLOAD_DEVICE_PHOTOS_PROGRESS,
    analyticsParams: analytics,
  });
  if (showProgress) {
    showUploadNotice(upload);
    updateLibraryScreen({type: 'start'});
    // Subscribed after `start` has been sent, so no `progress` from here can come before it.
    upload.moved.subscribe(({state, progress, count}) => {
      if (state === 'running') updateLibraryScreen({type: 'progress', progress, isMultiImages: count > 1});
    });
  }

  // Holds the message for the step that is running, so the `catch` block needn't find out which
  // one failed.
  let failure = 'Oops... failed to upload image';
  const saved: NonRealmCoverImage[] = [];
  try {
    const uploaded = await upload.completion;
    failure = 'Oops... failed to save image';
    // One at a time, so the order is kept and the first failure stops the rest: if the second of
    // three fails, `saved` holds one photo. The crop rectangle isn't passed on.
    for (const {cropRect: _, ...photo} of uploaded) saved.push(await CompanyController.saveImageToLibrary(photo));
    // Awaited inside the `try`, so `done` goes out only after the caller's own work.
    await onSaved?.(saved);
  } catch (error) {
    Log.log(failure, error);
    LoadingViewController.dismissLoading();
    if (upload.state !== 'cancelled' && isMemberHere()) {
      notices.error(failure);
      // Not awaited, so `done` needn't wait for the server.
      if (showProgress) void showInLibrary(saved);
    }
  } finally {
    // Sent after success, failure and cancellation alike, or the library would go on showing an
    // upload.
    if (showProgress) updateLibraryScreen({type: 'done'});
  }
}

/** If the library failed to load and the photos were missing, the member would upload them a second time. */
function showInLibrary({length}: NonRealmCoverImage[]) {
  // Comes before the request, so photos already saved reach the store even if the request fails.
  if (length) CompanyStoreController.setCompanyStore(CompanyController.getConnectedCompany() ?? undefined);
  return CompanyController.updateCompanyAssets(CompanyController.getConnectedCompanyId() ?? '');
}

/** A single photo is cropped first. */
export async function uploadImages(images: Photo[]) {
  // One photo that is too big stops the whole choice. The size is that of the original, before
  // cropping.
  if (images.some(({size}) => size > MAX_BYTES)) return void displayUploadMaxSizeError();
  try {
    const photos = images.length === 1 ? await cropped(images[0]) : images;
    await uploadImageToLibrary(photos, {page: 'Photo Library'}, onFinishUploadToLibrary, true);
  } catch (error) {
    // Failed uploads are dealt with in `uploadImageToLibrary`, so this is chiefly for the cropper,
    // where a cancelled crop shows no error.
    notifyPhotoFailure(error);
  }
}

async function cropped(photo: Photo): Promise<Photo> {
  const {croppedImage} = await openImageCropperAsSecondStage(photo);
  QNAnalyticsController.newTrackWithProperties(_ACTION, 'crop_image', {page: 'image_fullscreen', source: 'library'});
  // The spread comes first, so the original's file name replaces the cropper's.
  return {...croppedImage, filename: photo.filename, cropRect: undefined};
}

/**
 * Called only when all photos have been saved. The success notice waits for the refresh.
 */
async function onFinishUploadToLibrary(saved: NonRealmCoverImage[]) {
  const counted = {page: 'library', type: 'image', quantity: String(saved.length)};
  QNAnalyticsController.newTrackWithProperties(_SUCCESS, 'library_items_uploaded', counted);
  await showInLibrary(saved);
  message('Uploaded successfully to your library.').success().show();
}
