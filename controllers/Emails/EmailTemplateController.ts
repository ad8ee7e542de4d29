import {IM_INTERESTED} from '@/constants/AppConstants/IM_INTERESTED';
import {NOT_INTERESTED_EMAIL} from '@/constants/AppConstants/NOT_INTERESTED_EMAIL';
import {AsyncUtils} from '@/core/AsyncUtils';
import {api} from '@/core/api';
import {FirebaseController} from '@/core/FirebaseController';
import {Log} from '@/core/Log';
import {pathSegment} from '@/core/pathSegment';
import {CompanyController} from '@/model/controllers/CompanyController';
import {UserController} from '@/model/controllers/UserController';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {readRaw} from '@/model/entities/base/readRaw';
import type {NonRealmEmailTemplate} from '@/model/entities/NonRealmEmailTemplate';
import {NonRealmEmailTemplateManager} from '@/model/entities/NonRealmEmailTemplateManager';

const templates = NonRealmEmailTemplateManager.instance;

const EmailTemplateService = {
  getEmail: (companyId: string, templateId: string) =>
    api.get<{vendor_emails?: RawRecord[]}>(`companies/${pathSegment(companyId)}/email/${pathSegment(templateId)}`),
};

/** Sorts by character codes. For a normal email, leaves out the template that declines an inquiry. */
function sortTemplates(decisionType: number, list: readonly NonRealmEmailTemplate[]) {
  return list
    .filter(({id, title}) => title && !(decisionType === IM_INTERESTED && id === NOT_INTERESTED_EMAIL._ID))
    .sort(({title: a = ''}, {title: b = ''}) => (a < b ? -1 : Number(a > b)));
}

/** The templates' texts are loaded when they are needed. */
export const EmailTemplateController = {
  async getTemplates(decisionType: number) {
    const held = CompanyController.getConnectedCompany()?.emailTemplates;
    if (held) return sortTemplates(decisionType, held);

    const user = UserController.getConnectedUser();
    if (!user.id) throw 'no user no company';
    await CompanyController.updateCompanyAndReactToChanges(user, 'getTemplates', true);
    const fetched = CompanyController.getConnectedCompany()?.emailTemplates;
    if (!fetched) throw 'The company came without templates';
    return sortTemplates(decisionType, fetched);
  },

  /** Resolves to `undefined` if the company has deleted the template. */
  async getEmail(templateId: string, companyId = CompanyController.getConnectedCompanyId() ?? '') {
    if (templateId === NOT_INTERESTED_EMAIL._ID) return templates.getDefaultEmail(templateId);
    try {
      const {vendor_emails} = await EmailTemplateService.getEmail(companyId, templateId);
      if (!vendor_emails) {
        FirebaseController.firebaseRecordError('EmailTemplateController getEmail is not here');
        throw new Error('The response has no templates');
      }
      const raw = vendor_emails.find(({_id}) => _id === templateId);
      return raw && templates.createOrUpdateEntityNew(templateId, raw);
    } catch (error) {
      Log.log(`Error in getEmailBody for ${templateId}: `, error);
      throw error;
    }
  },

  /** Returns the template with which a reply starts: the last chosen one, unless `isRecentSkipped`. */
  async getDefaultEmail(decisionType: number, isRecentSkipped = false) {
    const recent = isRecentSkipped ? null : await EmailTemplateController._getChosenTemplate(decisionType);
    return templates.getDefaultEmail(recent, decisionType);
  },

  /** Returns null if no template was chosen or the storage can't be read. */
  _getChosenTemplate: (decisionType: number) =>
    AsyncUtils.getByKey(`@RecentEmailTemplateId:key_${decisionType}`, null).catch(() => null),

  getEmailTemplateByType: (kind: string) =>
    CompanyController.getConnectedCompany()?.emailTemplates?.find(({emailType, title}) => emailType === kind && title),

  /** Loads the text of the template that the member is most likely to use next. */
  async initTemplateEmails(companyId: string, list: RawRecord[], isFreshCompany: boolean) {
    const first = isFreshCompany
      ? readRaw<string>(list[0], 'id')
      : (await EmailTemplateController.getDefaultEmail(IM_INTERESTED))?.id;
    // It loads again when it's used.
    if (first) await EmailTemplateController.getEmail(first, companyId).catch(() => {});
  },
};
