import {EVENT} from '@/constants/AppConstants/EVENT';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import {CompanyService} from '@/model/services/CompanyService';
import {InAppNotification} from '@/navigation/InAppNotification';
import {rootStore} from '@/stores/rootStore';
import {features} from '../features';
import {connectedCompanyId} from './connectedCompany';
import {updateCompany} from './updateCompany';

type BrandPart = 'brand_color' | 'theme_color' | 'logo';

const PAGE = 'select brand logo';
const LOADER_IN_MS = 3000;

/** The colour of the brand and, on its own, that of its smart files. */
export async function updateCompanyColor(color: string) {
  const companyId = connectedCompanyId();
  try {
    await CompanyService.updateCompanyInfo(companyId, {brand_color: color});
    await updateCompany(companyId);
  } catch {
    uploadDataToServerFailure('brand_color');
  }
  try {
    await CompanyService.updateCompanyTheme(companyId, {styles: {accent_color: color}});
  } catch {
    uploadDataToServerFailure('theme_color');
  }
}

/** Starts the upload of a device photo. It ends on its own, also after the member has left the screen. */
export function updateCompanyLogo(image: object) {
  const companyId = connectedCompanyId();
  features.photos.uploadDevicePhotos({
    images: [image],
    modelType: 'icon',
    modelId: companyId,
    onProgressEvent: EVENT.ONBOARDING._BRANDING._UPLOAD_DEVICE_PHOTOS_PROGRESS,
    analyticsParams: {},
    async onFinishCallback([logo]: NonRealmCoverImage[]) {
      try {
        await saveCompanyImage(logo);
        await updateCompany(companyId);
        rootStore.brandingStore.setProgress(100);
        QNAnalyticsController.newTrackWithProperties('success', 'logo added', {page: PAGE});
      } catch {
        uploadDataToServerFailure('logo');
      }
    },
  });
}

export async function saveCompanyImage(image: NonRealmCoverImage) {
  await CompanyService.saveCompanyImage(connectedCompanyId(), 'icon', image.getDataForServer());
}

export function uploadDataToServerFailure(type: BrandPart) {
  new InAppNotification().thickBarIOS().duration(2.5).text("Your brand info didn't upload. Please try again").show();
  QNAnalyticsController.newTrackWithProperties('error_', 'save_service_image_process', {page: PAGE, type});
}

/** Sends what the brand steps have put off, then goes on. */
export async function onFinishBranding(onDone?: () => unknown) {
  const {brandingStore} = rootStore;
  const hideLoader = () => brandingStore.setStartLoader(false);
  try {
    await Promise.all(brandingStore.requestsToServer.map(request => request()));
    await onDone?.();
    setTimeout(hideLoader, LOADER_IN_MS);
  } catch {
    hideLoader();
  }
}
