import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import {CompanyService} from '@/model/services/CompanyService';
import {InAppNotification} from '@/navigation/InAppNotification';
import {notices} from '@/navigation/notices';
import type {Photo} from '@/platform/photos/types';
import {rootStore} from '@/stores/rootStore';
import {features} from '../features';
import {connectedCompanyId} from './connectedCompany';
import {updateCompany} from './updateCompany';

type BrandPart = 'company_name' | 'brand_color' | 'theme_color' | 'logo';

const PAGE = 'select brand logo';
const LOADER_IN_MS = 3000;
const FAILURE = "Your brand info didn't upload. Please try again";

/** The colour of the brand and, on its own, that of its smart files. Answers whether both are saved. */
export async function updateCompanyColor(color: string) {
  const companyId = connectedCompanyId();
  let isSaved = true;
  try {
    await CompanyService.updateCompanyInfo(companyId, {brand_color: color});
    await updateCompany(companyId);
  } catch {
    uploadDataToServerFailure('brand_color');
    isSaved = false;
  }
  try {
    await CompanyService.updateCompanyTheme(companyId, {styles: {accent_color: color}});
  } catch {
    uploadDataToServerFailure('theme_color');
    isSaved = false;
  }
  return isSaved;
}

/** Starts the upload of a device photo. It ends on its own, also after the member has left the screen. */
export function updateCompanyLogo(photo: Photo) {
  void uploadLogo(photo, connectedCompanyId());
}

async function uploadLogo(photo: Photo, companyId: string) {
  const {brandingStore} = rootStore;
  // The whole is reached when the business has it, too.
  const showProgress = (percentage: number) => brandingStore.setProgress(Math.min(percentage, 99));
  try {
    const icon = await features.photos.uploadIcon(photo, companyId, showProgress);
    await saveCompanyImage(new NonRealmCoverImage(icon), companyId);
    await updateCompany(companyId);
    brandingStore.setProgress(100);
    QNAnalyticsController.newTrackWithProperties('success', 'logo added', {page: PAGE});
  } catch {
    // A change to another business stops the upload.
    if (companyId !== connectedCompanyId()) return;
    uploadDataToServerFailure('logo', () => uploadLogo(photo, companyId));
  }
}

export async function saveCompanyImage(image: NonRealmCoverImage, companyId = connectedCompanyId()) {
  await CompanyService.saveCompanyImage(companyId, 'icon', image.getDataForServer());
}

/** `onRetry` is for what no screen holds any more. */
export function uploadDataToServerFailure(type: BrandPart, onRetry?: () => unknown) {
  if (onRetry) void notices.failure(FAILURE, onRetry);
  else new InAppNotification().thickBarIOS().duration(2.5).text(FAILURE).show();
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
