import {SetupGuideStepsKeys} from '@/constants/SetupGuideStepsKeys';
import {Log} from '@/core/Log';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {NonRealmCompanyManager} from '@/model/entities/NonRealmCompanyManager';
import {CompanyService} from '@/model/services/CompanyService';
import {rootStore} from '@/stores/rootStore';
import {CompanyStoreController} from '../CompanyStoreController';
import {features} from '../features';
import {UserStoreAccessors} from '../UserStoreAccessors';
import {untilNextQuietTry} from '../user/untilNextTry';
import {connectedCompany, connectedCompanyId} from './connectedCompany';
import {declineTemplate} from './declineTemplate';
import {updateFiles} from './fileTemplates';

/** Links that wait for the company can open then. Resolves with the server's record. */
export async function updateCompany(companyId: string): Promise<RawRecord> {
  try {
    const response = await CompanyService.getCompanyInfo(companyId);
    updateFiles(response);
    const companies = NonRealmCompanyManager.instance;
    const company = companies.createOrUpdateEntityNew(undefined, response);
    companies.updateEmailTemplates(company, [...((response.vendor_emails ?? []) as RawRecord[]), declineTemplate]);
    void addCustomDomains(companyId);

    rootStore.flowTemplatesStore.setFolders(connectedCompany()?.folders ?? []);
    CompanyStoreController.setCompanyStore(response);
    rootStore.deepLinkingStore.setIsCompanyFetched(true);
    if (CompanyStoreController.isCompletedBankVerification()) {
      features.setupGuide.setItemCompleted(SetupGuideStepsKeys.ADD_BANK_DETAILS);
    }
    return response;
  } catch (failure) {
    throw {error: failure};
  }
}

/** Custom domains only change how public links look. The links also work without them, so a failure is ignored. */
async function addCustomDomains(companyId: string) {
  const response = await CompanyService.getCompanyCustomDomains(companyId).catch(() => undefined);
  if (response) NonRealmCompanyManager.instance.createOrUpdateEntityNew(undefined, response);
}

export async function updateCurrentCompany() {
  if (!UserStoreAccessors.getConnectedCompanyId()) Log.log('updateCurrentCompany, company is null, but user is');
  return updateCompany(connectedCompanyId());
}

/** Tries again until that works, because a link that the member has tapped waits for the company. */
export async function fetchCompanyOnLoad() {
  const {userStore, deepLinkingStore} = rootStore;
  const {id} = userStore;
  try {
    await updateCurrentCompany();
  } catch (failure) {
    Log.log('fetchCompanyOnLoad error: ', failure);
    await untilNextQuietTry();
    if (id && userStore.id === id && !deepLinkingStore.isCompanyFetched) await fetchCompanyOnLoad();
  }
}
