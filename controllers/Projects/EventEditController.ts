import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {Crashes} from '@/constants/Crashes';
import type {DeviceChoice, LibraryChoice} from '@/controllers/Photos/choosePicture';
import {type PictureChoice, PictureSave, type PictureStep} from '@/controllers/Photos/PictureSave';
import {AppEventBus} from '@/core/AppEventBus';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {NonRealmEvent} from '@/model/entities/NonRealmEvent';
import {notices} from '@/navigation/notices';
import {EventController} from './EventController';

const {_MSG_SAVE_IMAGE, _MSG_SAVE_PROJECT} = EVENT.PROJECT.EDIT.NOTIFICATION;

const PAGE = 'edit_project';
const NOTICE_AFTER_SAVE_MS = 3000;

type Step = PictureStep | 'details';

const STEPS: Record<Step, {notice: string; failure: string; name: string}> = {
  upload_image: {
    notice: 'Uploading image...',
    failure: 'Oops... failed to upload image',
    name: 'upload_project_image_to_cloudinary',
  },
  save_image_to_library: {
    notice: _MSG_SAVE_IMAGE,
    failure: 'Oops... failed to upload image',
    name: 'save_project_image_to_library',
  },
  save_image_final: {
    notice: _MSG_SAVE_PROJECT,
    failure: 'Oops... failed to save image',
    name: 'save_project_image_final',
  },
  details: {
    notice: _MSG_SAVE_PROJECT,
    failure: 'Oops... failed to save project details',
    name: 'save_project_details',
  },
};

const count = (event: string, action: string, step: Step) =>
  QNAnalyticsController.newTrackWithProperties(event, action, {step: STEPS[step].name});
const countSuccess = (step: Step) => count(ANALYTICS_EVENT_NAMES._SUCCESS, `save_${PAGE}`, step);
const countFailure = (step: Step) => count(ANALYTICS_EVENT_NAMES._ERROR, `save_error_${PAGE}`, step);

/** After a failure, the next save doesn't repeat the steps that have succeeded. */
export class EventEditController {
  /** Called with the upload's progress in percent, and with undefined when no photo is being uploaded. */
  onUploadProgress?: (percentage?: number) => void;
  private cover?: PictureSave;

  /** Starts the upload at once, while the member continues with the form. */
  devicePhotoSelected(choice: DeviceChoice) {
    const cover = this.replaceCover(choice);
    cover.upload?.moved.subscribe(({state, progress}) => {
      if (this.cover === cover) this.onUploadProgress?.(state === 'complete' ? undefined : progress);
    });
    this.onUploadProgress?.(0);
  }

  libraryPhotoSelected(choice: LibraryChoice) {
    this.replaceCover(choice);
  }

  private replaceCover(choice: PictureChoice) {
    this.forgetCover();
    this.cover = new PictureSave(choice, PAGE);
    return this.cover;
  }

  /** A photo that the library has already saved stays there. */
  forgetCover() {
    this.cover?.cancel();
    this.cover = undefined;
    this.onUploadProgress?.();
  }

  get isUploading() {
    return Boolean(this.cover?.isUploading);
  }

  /** `readChanges` is called after the photo was uploaded, because the member may continue typing until then. */
  async save(event: NonRealmEvent, readChanges: () => object, workspaceId: string) {
    const {cover} = this;
    // If the upload has ended before the save, `onStep` doesn't report it, so it is set here.
    let step: Step | undefined = cover?.upload && 'upload_image';
    let notice: ReturnType<typeof notices.ongoing> | undefined;
    const begin = (next: Step) => {
      if (step && step !== next) countSuccess(step);
      step = next;
      Log.log(Crashes.JIRA_ISSUES._MOBILE_4427, STEPS[next].name);
      notice = notices.ongoing(STEPS[next].notice);
    };
    try {
      await cover?.save({
        onStep: begin,
        attach: (image, crop) => EventController.updateProjectCoverImage(event, image, crop),
      });
      begin('details');
      await EventController.updateEventDetails(event.id, readChanges(), workspaceId);
      countSuccess('details');
    } catch (error) {
      const failed = step ?? 'details';
      // `updateEventDetails` has already logged its error.
      if (failed !== 'details') Log.log(STEPS[failed].failure, error);
      if (cover?.isCalledBack) {
        notice?.hide();
      } else {
        countFailure(failed);
        notices.error(STEPS[failed].failure);
      }
      return false;
    }
    setTimeout(() => notice?.hide(), NOTICE_AFTER_SAVE_MS);
    void AppEventBus.asyncEmit(EVENT.MODAL._REFRESH_WORKSPACE);
    void AppEventBus.asyncEmit(EVENT.PIPELINE._UPDATED);
    return true;
  }
}
