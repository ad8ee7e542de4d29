/*
 * Joins the functions of the ./company modules into one object and adds a few small readers and
 * one setter. The readers ask connectedCompany() again at each call and cope with its absence:
 * some return a fallback such as an empty list, the image reader returns undefined.
 * setConnectedCompany writes the id to the user store and does nothing else itself.
 */
import {withInstance} from '@/core/withInstance';
import type {CustomDomain} from '@/model/entities/companyFields';
import {NonRealmCompanyManager} from '@/model/entities/NonRealmCompanyManager';
import {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {rootStore} from '@/stores/rootStore';
import {onFinishBranding, saveCompanyImage, updateCompanyColor, updateCompanyLogo} from './company/branding';
import {connectedCompany} from './company/connectedCompany';
import {files, getTemplates} from './company/fileTemplates';
import {saveImageToLibrary, updateCompanyAssets} from './company/library';
import {fetchAllMyFlowTemplates, fetchAutomations, fetchLeadForms, fetchRecentlySentFlows} from './company/lists';
import {updateCompanyAndReactToChanges} from './company/reactToChanges';
import {fetchCompanyOnLoad, updateCompany, updateCurrentCompany} from './company/updateCompany';
import {UserStoreAccessors} from './UserStoreAccessors';

export const CompanyController = withInstance({
  getConnectedCompanyId: UserStoreAccessors.getConnectedCompanyId,
  getConnectedCompany: connectedCompany,
  getCompanyById: (id?: string | null) => NonRealmCompanyManager.instance.getById(id),

  setConnectedCompany(id: string | null) {
    rootStore.userStore.setCompanyId(id);
  },

  getConnectedCompanyName: () => connectedCompany()?.name ?? '',
  getConnectedCompanyImage: (width: number) => connectedCompany()?.getIconImageUrl(width),
  isSuperAdmin: () => connectedCompany()?.getIsSuperAdmin() ?? false,
  getEditableProjectTypes: () => connectedCompany()?.projectTypes ?? [],
  getLeadSources: () => connectedCompany()?.leadSources ?? [],
  // Returns the first active domain, or undefined if the list is missing or has no active one.
  getActiveCustomDomain: (domains?: CustomDomain[]) =>
    domains?.find(({validationStatus}) => validationStatus === 'active'),

  updateCompany,
  updateCurrentCompany,
  fetchCompanyOnLoad,
  updateCompanyAndReactToChanges,

  /** Called when the member returns to the app or switches the company. */
  async onActive(freshCompany?: boolean) {
    const user = UserStoreAccessors.getConnectedUser();
    // Without a signed-in user nothing is updated. The empty object lets callers read fields of
    // the result without a null check.
    if (!user.id) return {};
    return updateCompanyAndReactToChanges(user, 'CompanyService:onActive', false, freshCompany);
  },

  get files() {
    // This calls the imported function, not the getter itself, because the members of an object
    // literal are not in scope by their bare names.
    return files();
  },

  getTemplates,

  /** Leaves out recurring invoices, because the first invoice of a new member is a single one. */
  async getOnboardingTemplates(fileType: string) {
    const templates = await getTemplates(fileType);
    // The class is checked first, because isRecurringPayment is called only on a
    // NonRealmWorkspaceFile. Templates of other classes stay in the list.
    return templates.filter(template => !(template instanceof NonRealmWorkspaceFile && template.isRecurringPayment()));
  },

  updateCompanyColor,
  updateCompanyLogo,
  onFinishBranding,
  saveCompanyImage,

  saveImageToLibrary,
  updateCompanyAssets,

  fetchRecentlySentFlows,
  fetchAllMyFlowTemplates,
  fetchLeadForms,
  fetchAutomations,
});
