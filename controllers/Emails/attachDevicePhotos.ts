import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {notifyPhotoFailure} from '@/controllers/Photos/notifyPhotoFailure';
import {PhotosController} from '@/controllers/Photos/PhotosController';
import type {PickAnalytics} from '@/controllers/Photos/pickPhotos';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import type {Photo} from '@/platform/photos/types';
import type {ChosenFiles} from './ComposerData';
import {attachToOpenEmail, writeWithFiles} from './filesForEmails';

interface Attaching {
  /** From which a new letter is opened. */
  componentId?: string;
  workspaceId: string;
  /** No letter is open: one is written for the photos. */
  isOpeningStandaloneFile: boolean;
  analyticsParams: PickAnalytics;
  /** The screen below that letter only asked what to attach, and closes with it. */
  isAskedInModal?: boolean;
}

const SEVERAL = {multiple: true, maxFiles: 20};

/** The photos go on their way at once; the letter that gets them follows the upload by its id. */
function attach(images: Photo[], {componentId = '', workspaceId, ...attaching}: Attaching) {
  const {page} = attaching.analyticsParams;
  const track = (action: string, properties?: object) =>
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, action, {page, ...properties});

  const uploadTaskID = PhotosController.uploadDevicePhotos({
    images,
    modelType: 'workspace_message',
    modelId: workspaceId,
    onProgressEvent: EVENT.COMPOSER._UPLOAD_DEVICE_PHOTOS_PROGRESS,
    analyticsParams: {page},
  });
  if (!uploadTaskID) return track('dismiss_attach_photos_modal');
  track('selected_photos_to_attach', {n_photos: images.length});

  const chosen: ChosenFiles = {type: 'device_photos', item: images, uploadTaskID};
  if (attaching.isOpeningStandaloneFile) {
    void writeWithFiles(chosen, workspaceId, componentId, !attaching.isAskedInModal);
  } else void attachToOpenEmail(chosen);
}

/** One upload at a time. Who changes their mind is not asked why. */
async function pickAndAttach(pick: () => Promise<Photo[]>, attaching: Attaching) {
  if (PhotosController.isTasksInProgress()) return void PhotosController.uploadInProgressAlert();
  try {
    attach(await pick(), attaching);
  } catch (error) {
    notifyPhotoFailure(error);
  }
}

export const selectFromDevicePhotos = (attaching: Attaching) =>
  pickAndAttach(() => PhotosController.openImagePicker(SEVERAL, attaching.analyticsParams), attaching);

export const takePhotoWithDefaultParams = (attaching: Attaching) =>
  pickAndAttach(() => PhotosController.takePhoto({multiple: true}, attaching.analyticsParams), attaching);

/** Offers all sources of photos on the screen that asks what to attach. That screen goes when an open letter gets them. */
export async function openAttachPhotoScreen(
  {componentId = '', ...attaching}: Omit<Attaching, 'analyticsParams'>,
  onLibraryPress: () => void,
  page: string,
) {
  const analyticsParams = {page, type: 'message_composer_attachment'};
  try {
    const photos = await PhotosController.openComposerImagePickerMenu({
      cameraOptions: {multiple: true},
      pickerOptions: SEVERAL,
      analytics: analyticsParams,
      onLibraryPress,
    });
    if (!attaching.isOpeningStandaloneFile && photos.length) NavigationAdapter.dismissModal(componentId, 'AttachFiles');
    attach(photos, {...attaching, componentId, analyticsParams, isAskedInModal: true});
  } catch (error) {
    notifyPhotoFailure(error);
  }
}
