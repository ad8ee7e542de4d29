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

/** Resolves with whether both requests have worked. */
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

/** The upload continues if the member leaves the screen. */
export function updateCompanyLogo(photo: Photo) {
  void uploadLogo(photo, connectedCompanyId());
}

async function uploadLogo(photo: Photo, companyId: string) {
  const {brandingStore} = rootStore;
  // 100 % is only shown when the company has the new logo.
  const showProgress = (percentage: number) => brandingStore.setProgress(Math.min(percentage, 99));
  try {
    const icon = await features.photos.uploadIcon(photo, companyId, showProgress);
    await saveCompanyImage(new NonRealmCoverImage(icon), companyId);
    await updateCompany(companyId);
    brandingStore.setProgress(100);
    QNAnalyticsController.newTrackWithProperties('success', 'logo added', {page: PAGE});
  } catch {
    // The upload has stopped because the member has switched the company.
    if (companyId !== connectedCompanyId()) return;
    uploadDataToServerFailure('logo', () => uploadLogo(photo, companyId));
  }
}

export async function saveCompanyImage(image: NonRealmCoverImage, companyId = connectedCompanyId()) {
  await CompanyService.saveCompanyImage(companyId, 'icon', image.getDataForServer());
}

/** Pass `onRetry` if the data isn't on a screen any more, where the member could save it again. */
export function uploadDataToServerFailure(type: BrandPart, onRetry?: () => unknown) {
  if (onRetry) void notices.failure(FAILURE, onRetry);
  else new InAppNotification().thickBarIOS().duration(2.5).text(FAILURE).show();
  QNAnalyticsController.newTrackWithProperties('error_', 'save_service_image_process', {page: PAGE, type});
}

/** Sends the requests that the branding steps have collected, then calls `onDone`. */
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
