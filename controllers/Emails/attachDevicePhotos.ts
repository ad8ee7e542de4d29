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
  componentId?: string;
  workspaceId: string;
  /** No email is open: a new one starts with the photos. */
  isOpeningStandaloneFile: boolean;
  analyticsParams: PickAnalytics;
  /** The screen below the new email only offers what to attach, so it closes together with the email. */
  isAskedInModal?: boolean;
}

const SEVERAL = {multiple: true, maxFiles: 20};

/** Starts the upload at once. The email shows its progress, and finds it by `uploadTaskID`. */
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

/** Lets the member pick photos, unless an upload is still running. */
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

/** If an email is already open, the screen closes when photos were chosen. */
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
