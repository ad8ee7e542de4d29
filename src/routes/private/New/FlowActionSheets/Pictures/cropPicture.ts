import type {ReportedPicture} from '@/bridge/PageReports';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {ImageCropRations} from '@/constants/ImageCropRations';
import {notifyPhotoFailure} from '@/controllers/Photos/notifyPhotoFailure';
import {openImageCropperAsSecondStage} from '@/controllers/Photos/pickPhotos';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';

type OnCrop = (image: ReportedPicture) => void;

const ANALYTICS = {page: 'image block', type: 'new image pick', method: 'any'};

/** Asks for the shape, and then for the part of the image to show. */
export function selectCrop(image: ReportedPicture, onCrop: OnCrop) {
  const crop = (isCircle: boolean) => () =>
    void cropPicture(image, isCircle).then(cropped => cropped && onCrop(cropped));
  return ActionSheetPresenter.showListPicker({
    title: 'Select crop type',
    isBigHeader: false,
    analytics: {
      mainEvent: ANALYTICS_EVENT_NAMES._LOAD,
      pageName: 'Choose Crop Type Sheet Screen',
      eventName: ANALYTICS_PAGES.FLOW._CROP_OPTIONS,
    },
    getData: () => [
      {title: 'Rectangle', icon: 'rectangle', callBack: crop(false)},
      {title: 'Circle', icon: 'circle', callBack: crop(true)},
    ],
  });
}

const USUAL_SIDE = 1000;
const CUSTOM = 'Custom';

/** Returns the image's record with the chosen part, or undefined if the member cancels. */
async function cropPicture(image: ReportedPicture, isCircle: boolean): Promise<ReportedPicture | undefined> {
  const {url: path = ''} = image;
  // An image that was never cropped has no `position_w` and `position_h`, and is shown as a whole.
  const width = image.position_w ?? image.width;
  const height = image.position_h ?? image.height;
  const side = Math.min(width ?? USUAL_SIDE, height ?? USUAL_SIDE);
  // Without a width and a height, the crop frame starts with the whole image.
  const rectangle = {...(image.crop_ratio === CUSTOM && {width, height}), freeStyleCropEnabled: true};
  const shape = isCircle ? {width: side, height: side, cropperCircleOverlay: true} : rectangle;
  try {
    const {cropRect} = await openImageCropperAsSecondStage({path, width, height, size: 0}, shape, ANALYTICS);
    if (!cropRect) return undefined;
    const {border_radius, ...rest} = image;
    return {
      ...(isCircle ? rest : image),
      position_x: cropRect.x,
      position_y: cropRect.y,
      position_w: cropRect.width,
      position_h: cropRect.height,
      crop_ratio: isCircle ? ImageCropRations._CIRCLE : CUSTOM,
    };
  } catch (error) {
    notifyPhotoFailure(error);
    return undefined;
  }
}
