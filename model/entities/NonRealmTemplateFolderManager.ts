import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmTemplateFolder} from './NonRealmTemplateFolder';

export class NonRealmTemplateFolderManager extends NonRealmBaseManager<NonRealmTemplateFolder> {
  static readonly instance = new NonRealmTemplateFolderManager();
  readonly MODEL_NAME = 'NonRealmTemplateFolder';

  getModelWrapper() {
    return NonRealmTemplateFolder;
  }
}
