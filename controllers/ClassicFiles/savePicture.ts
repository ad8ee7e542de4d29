import {observable} from 'mobx';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {type PictureChoice, PictureSave, type PictureStep} from '@/controllers/Photos/PictureSave';
import {showUploadNotice} from '@/controllers/Photos/showUploadNotice';
import type {UploadKind} from '@/controllers/Photos/uploadFolder';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {notices} from '@/navigation/notices';

export interface PictureUpdate {
  isSaving: boolean;
  /** The new image, until the saved one has loaded. */
  newImageUri?: string;
}

interface Place {
  /** Identifies the place of the image: a file's cover or logo, or an item. */
  id: string;
  page: string;
  folder?: UploadKind;
  process: string;
  savingText: string;
  minSavingSeconds?: number;
  failedText: string;
  attach: Parameters<PictureSave['save']>[0]['attach'];
  tell(news: PictureUpdate): void;
}

interface InWork {
  picture: PictureSave;
  newImageUri?: string;
  tell: Place['tell'];
}

const inWork = observable.map<string, InWork>(undefined, {deep: false});

/** For components that show this place. They can show the new image as soon as it is chosen. */
export function pictureInWork(id: string): PictureUpdate {
  const held = inWork.get(id);
  return {isSaving: Boolean(held), newImageUri: held?.newImageUri};
}

export const isUploadingPicture = (id: string) => Boolean(inWork.get(id)?.picture.isUploading);

export function cancelPicture(id: string) {
  const held = inWork.get(id);
  held?.picture.cancel();
  inWork.delete(id);
  held?.tell({isSaving: false});
}

const shownPartOf = (choice: PictureChoice) =>
  choice.crop?.path ?? ('image' in choice ? choice.image.croppedImageUrl() : undefined);

/** Continues if the member leaves the screen. Cancels an earlier image for the same place without a notice. */
export async function savePicture(choice: PictureChoice, place: Place) {
  const {id, page, process, tell} = place;
  inWork.get(id)?.picture.cancel();
  const picture = new PictureSave(choice, page, place.folder);
  const newImageUri = shownPartOf(choice);
  inWork.set(id, {picture, newImageUri, tell});
  tell({isSaving: true, newImageUri});
  if (picture.upload) showUploadNotice(picture.upload);

  const steps: Record<PictureStep, {notice?: string; minSeconds?: number; failure: string}> = {
    upload_image: {failure: 'Oops... failed to upload image'}, // the upload shows its own notice
    save_image_to_library: {notice: 'Saving image to library...', failure: 'Oops... failed to save image'},
    save_image_final: {notice: place.savingText, minSeconds: place.minSavingSeconds, failure: place.failedText},
  };
  const {_ERROR, _SUCCESS} = ANALYTICS_EVENT_NAMES;
  let step: PictureStep = picture.upload ? 'upload_image' : 'save_image_final';
  const track = (event: string) => QNAnalyticsController.newTrackWithProperties(event, process, {page, step});
  let failure: unknown;
  let notice: ReturnType<typeof notices.ongoing> | undefined;
  try {
    await picture.save({
      attach: place.attach,
      onStep(next) {
        if (next !== step) track(_SUCCESS); // the step before was successful
        step = next;
        if (steps[next].notice) notice = notices.ongoing(steps[next].notice, steps[next].minSeconds);
      },
    });
  } catch (error) {
    failure = error;
  }

  const isCurrent = inWork.get(id)?.picture === picture;
  if (isCurrent) inWork.delete(id);
  if (!isCurrent || picture.isCalledBack) return;
  if (failure) {
    Log.log(`${process} failed at ${step}`, failure);
    notices.error(steps[step].failure);
  } else {
    notice?.hide();
  }
  track(failure ? _ERROR : _SUCCESS);
  tell({isSaving: false});
}
