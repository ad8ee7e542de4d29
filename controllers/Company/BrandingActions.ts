import {SETUP_GUIDE} from '@/constants/AppConstants/SETUP_GUIDE';
import {Colors} from '@/constants/Colors';
import {SCREEN_STATES} from '@/constants/DomainConstants/SCREEN_STATES';
import {SetupGuideStepsKeys} from '@/constants/SetupGuideStepsKeys';
import {hasNewSetupGuide} from '@/controllers/SetupGuide/hasNewSetupGuide';
import {SetupGuideController} from '@/controllers/SetupGuide/SetupGuideController';
import {tryAndLog} from '@/core/tryAndLog';
import {CompanyController} from '@/model/controllers/CompanyController';
import {uploadDataToServerFailure} from '@/model/controllers/company/branding';
import {features} from '@/model/controllers/features';
import {CompanyService} from '@/model/services/CompanyService';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import type {Photo} from '@/platform/photos/types';
import {rootStore} from '@/stores/rootStore';

export * from './brandingState';

const isPicked = (photo: {path?: string}): photo is Photo => !!photo.path;

/** Copies the company's brand into the editor, and discards unsaved changes. */
export function setCompanyBrandData() {
  const {brandingStore} = rootStore;
  const company = CompanyController.getConnectedCompany();
  const icon = company?.iconImage;
  brandingStore.setColor(company?.brandColor ?? '');
  brandingStore.setSelectedImage({});
  brandingStore.setOnPhotoSelectionDone({path: icon && !icon.isDefaultCompanyIcon ? icon.fullImageUrl() : ''});
  brandingStore.setLoadingState(SCREEN_STATES._IDLE);
}

/** Shows the new logo at once. `saveCompanyBrandData` uploads it. */
export function selectLogo(photo: Photo) {
  rootStore.brandingStore.setSelectedImage(photo);
  rootStore.brandingStore.setOnPhotoSelectionDone(photo);
}

interface BrandChanges {
  companyName?: string;
  color?: string;
}

/**
 * Saves the changed parts of the brand. Pass no value for the others, as a colleague may have changed them meanwhile.
 * Resolves to false after showing an error. A new logo may still be uploading when this resolves.
 */
export async function saveCompanyBrandData({companyName, color}: BrandChanges): Promise<boolean> {
  const companyId = CompanyController.getConnectedCompanyId() ?? '';
  const {brandingStore} = rootStore;
  const {selectedLogoImage} = brandingStore;
  LoadingViewController.showLoading();
  try {
    if (companyName) await CompanyService.updateCompanyInfo(companyId, {company_name: companyName});
    if (color && !(await CompanyController.updateCompanyColor(color))) {
      // The new name was saved, so the app has to show it.
      await tryAndLog('What is saved of the brand', () => CompanyController.updateCompany(companyId));
      return false;
    }
    await CompanyController.updateCompany(companyId);
  } catch {
    uploadDataToServerFailure('company_name');
    return false;
  } finally {
    LoadingViewController.dismissLoading();
  }
  if (isPicked(selectedLogoImage)) {
    brandingStore.setSelectedImage({});
    // Starts after the caller's "saved" notice, which could otherwise hide an error about the logo.
    setTimeout(() => CompanyController.updateCompanyLogo(selectedLogoImage));
  }
  if (!hasNewSetupGuide()) SetupGuideController.setItemChecked(SETUP_GUIDE.TASK._BRAND_ELEMENTS);
  else if (isPicked(selectedLogoImage) || brandingStore.color !== Colors.GREY._THREE) {
    features.setupGuide.setItemCompleted(SetupGuideStepsKeys.ADD_BRAND_ELEMENTS);
  }
  return true;
}
