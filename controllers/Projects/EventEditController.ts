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

/** What the member reads meanwhile and after a failure, and the name under which the step is counted. */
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

/**
 * Saves one edit of a project: a new cover first, then the details. What has succeeded is not done again when the
 * member tries once more.
 */
export class EventEditController {
  /** Percentage of the photo on its way; nothing when none is. */
  onUploadProgress?: (percentage?: number) => void;
  private cover?: PictureSave;

  /** The upload begins at once, while the member goes on with the form. */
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

  /** Stops what is on its way. A photo that the library has kept stays there. */
  forgetCover() {
    this.cover?.cancel();
    this.cover = undefined;
    this.onUploadProgress?.();
  }

  /** Whether the photo can still be called back while a save waits for it. */
  get isUploading() {
    return Boolean(this.cover?.isUploading);
  }

  /**
   * Resolves with whether all is saved; the member has been told otherwise. The details are read when their turn comes:
   * the member goes on typing while a photo is uploaded.
   */
  async save(event: NonRealmEvent, readChanges: () => object, workspaceId: string) {
    const {cover} = this;
    // A photo whose upload has ended before the save passes over that step without a word.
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
      if (failed !== 'details') Log.log(STEPS[failed].failure, error); // the details' own call has told it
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
