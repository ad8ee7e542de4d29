import {IM_INTERESTED} from '@/constants/AppConstants/IM_INTERESTED';
import {NOT_INTERESTED_EMAIL} from '@/constants/AppConstants/NOT_INTERESTED_EMAIL';
import {FirebaseController} from '@/core/FirebaseController';
import {rootStore} from '@/stores/rootStore';
import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import type {RawRecord} from './base/RawRecord';
import {NonRealmCompanyManager} from './NonRealmCompanyManager';
import {NonRealmEmailTemplate} from './NonRealmEmailTemplate';

const DECLINE_SUBJECT = "Sorry, I'm unavailable...";

export class NonRealmEmailTemplateManager extends NonRealmBaseManager<NonRealmEmailTemplate> {
  static readonly instance = new NonRealmEmailTemplateManager();
  readonly MODEL_NAME = 'NonRealmEmailTemplate';

  getModelWrapper() {
    return NonRealmEmailTemplate;
  }

  getOrphanEntities(held: readonly NonRealmEmailTemplate[], raws: readonly RawRecord[]) {
    if (!Array.isArray(raws)) {
      FirebaseController.firebaseRecordError('EmailTemplateManager getOrphanEntities is not here');
      return [];
    }
    const named = new Set(raws.map(raw => raw._id));
    return held.filter(({id}) => !named.has(id));
  }

  /** The template for a reply to an inquiry: the chosen one, or else one that fits the member's decision. */
  getDefaultEmail(templateId?: string | null, decision?: number | string) {
    const templates = this.templatesOfCompany();
    const chosen = templates.find(({id}) => id === templateId);
    if (chosen) return chosen;
    if (Number(decision) !== IM_INTERESTED) return templates.find(({subject}) => subject === DECLINE_SUBJECT);

    const welcoming = templates.filter(({id}) => id !== NOT_INTERESTED_EMAIL._ID);
    return welcoming.find(({emailType}) => emailType === 'lead_thank_you') ?? welcoming[0];
  }

  addHtmlBodyToExistingTemplate(htmlBody: string | undefined, templateId: string) {
    const template = this.getById(templateId);
    if (template && htmlBody) template.htmlBody = htmlBody;
  }

  /** Only the templates of the current company, because a member can work for several. */
  private templatesOfCompany() {
    const company = NonRealmCompanyManager.instance.getById(rootStore.userStore.companyId);
    return company?.emailTemplates ?? this.getAllEntities();
  }
}
