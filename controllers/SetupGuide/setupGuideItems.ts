/*
 * Chooses the steps of the older guide by the member's role, device and cohort. The shared steps
 * are in both lists, and an administrator who isn't the owner gets the brand step but not the one
 * for the bank.
 */
import {SetupGuideItems, SetupGuideItemsArray} from '@/constants/SetupGuideItems';
import {UserFlowsCohorts} from '@/constants/UserFlowsCohorts';
import {FeatureFlagController} from '@/core/FeatureFlagController';
import {CompanyController} from '@/model/controllers/CompanyController';
import {UserController} from '@/model/controllers/UserController';
import {IS_IPHONE} from '@/platform/device';

/**
 * The wide type lets `includes` accept any cohort, also a missing one.
 */
const WITH_CLASSIC_FILES: (string | undefined)[] = [UserFlowsCohorts._NONE, UserFlowsCohorts._BETA];

/** The steps of the older guide for this member. Steps about the company are only for its owner and administrators. */
export function setupGuideItems() {
  const {id, isCompanyOwner} = UserController.getConnectedUser();
  // A user without an id doesn't count as a colleague and gets the second list.
  if (id && !isCompanyOwner && !CompanyController.isSuperAdmin()) {
    const hasInvoice = IS_IPHONE && WITH_CLASSIC_FILES.includes(FeatureFlagController.instance.userFlowsCohort);
    return [...(hasInvoice ? [SetupGuideItems._SEND_FIRST_INVOICE] : []), ...SetupGuideItemsArray];
  }
  return [
    ...SetupGuideItemsArray,
    SetupGuideItems._BRAND_ELEMENTS,
    ...(isCompanyOwner ? [SetupGuideItems._CONNECT_BANK] : []),
  ];
}
