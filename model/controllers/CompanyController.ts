import type {CustomDomain} from '@/model/entities/companyFields';
import {NonRealmCompanyManager} from '@/model/entities/NonRealmCompanyManager';
import {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {rootStore} from '@/stores/rootStore';
import {BaseController} from './BaseController';
import {onFinishBranding, saveCompanyImage, updateCompanyColor, updateCompanyLogo} from './company/branding';
import {connectedCompany} from './company/connectedCompany';
import {files, getTemplates} from './company/fileTemplates';
import {saveImageToLibrary, updateCompanyAssets} from './company/library';
import {fetchAllMyFlowTemplates, fetchAutomations, fetchLeadForms, fetchRecentlySentFlows} from './company/lists';
import {updateCompanyAndReactToChanges} from './company/reactToChanges';
import {fetchCompanyOnLoad, updateCompany, updateCurrentCompany} from './company/updateCompany';
import {UserStoreAccessors} from './UserStoreAccessors';

/** The business that the member works in: its record, lists, templates, brand and library. */
export class CompanyController extends BaseController {
  static readonly instance = new CompanyController();

  static getConnectedCompanyId = UserStoreAccessors.getConnectedCompanyId;
  static getConnectedCompany = connectedCompany;

  static getCompanyById(id?: string | null) {
    return NonRealmCompanyManager.instance.getById(id);
  }

  setConnectedCompany(id: string | null) {
    rootStore.userStore.setCompanyId(id);
  }

  getConnectedCompanyName() {
    return connectedCompany()?.name ?? '';
  }

  getConnectedCompanyImage(width: number) {
    return connectedCompany()?.getIconImageUrl(width);
  }

  static isSuperAdmin() {
    return connectedCompany()?.getIsSuperAdmin() ?? false;
  }

  static getEditableProjectTypes() {
    return connectedCompany()?.projectTypes ?? [];
  }

  static getLeadSources() {
    return connectedCompany()?.leadSources ?? [];
  }

  static getActiveCustomDomain(domains?: CustomDomain[]) {
    return domains?.find(({validationStatus}) => validationStatus === 'active');
  }

  static updateCompany = updateCompany;
  static updateCurrentCompany = updateCurrentCompany;
  static fetchCompanyOnLoad = fetchCompanyOnLoad;
  static updateCompanyAndReactToChanges = updateCompanyAndReactToChanges;

  /** When the member returns to the app or changes the business. */
  static async onActive(freshCompany?: boolean) {
    const user = UserStoreAccessors.getConnectedUser();
    if (!user.id) return {};
    return updateCompanyAndReactToChanges(user, 'CompanyService:onActive', false, freshCompany);
  }

  get files() {
    return files();
  }

  getTemplates = getTemplates;

  /** The first invoice of a new member is a single one. */
  async getOnboardingTemplates(fileType: string) {
    const templates = await getTemplates(fileType);
    return templates.filter(template => !(template instanceof NonRealmWorkspaceFile && template.isRecurringPayment()));
  }

  updateCompanyColor = updateCompanyColor;
  updateCompanyLogo = updateCompanyLogo;
  onFinishBranding = onFinishBranding;
  static saveCompanyImage = saveCompanyImage;

  static saveImageToLibrary = saveImageToLibrary;
  static updateCompanyAssets = updateCompanyAssets;

  static fetchRecentlySentFlows = fetchRecentlySentFlows;
  static fetchAllMyFlowTemplates = fetchAllMyFlowTemplates;
  static fetchLeadForms = fetchLeadForms;
  static fetchAutomations = fetchAutomations;
}
