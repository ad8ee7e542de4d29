/*
 * Creates the manager for template folder entities; the class comes from a function.
 */
import {managerOf} from './base/managerOf';
import {NonRealmTemplateFolder} from './NonRealmTemplateFolder';

export const NonRealmTemplateFolderManager = managerOf<NonRealmTemplateFolder>(
  'NonRealmTemplateFolder',
  () => NonRealmTemplateFolder,
);
