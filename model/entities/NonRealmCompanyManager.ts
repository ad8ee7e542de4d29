import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import type {RawRecord} from './base/RawRecord';
import {NonRealmCompany} from './NonRealmCompany';
import {NonRealmEmailTemplateManager} from './NonRealmEmailTemplateManager';

export class NonRealmCompanyManager extends NonRealmBaseManager<NonRealmCompany> {
  static readonly instance = new NonRealmCompanyManager();
  readonly MODEL_NAME = 'NonRealmCompany';

  getModelWrapper() {
    return NonRealmCompany;
  }

  updateEmailTemplates(company: NonRealmCompany | undefined, templates: RawRecord[] | undefined) {
    if (!company || !templates) return;
    company.emailTemplates = NonRealmEmailTemplateManager.instance.createOrUpdateEntitiesNew(templates);
  }
}
