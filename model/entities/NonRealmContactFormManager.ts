import {managerOf} from './base/managerOf';
import {NonRealmContactForm} from './NonRealmContactForm';

export const NonRealmContactFormManager = managerOf<NonRealmContactForm>(
  'NonRealmContactForm',
  () => NonRealmContactForm,
);
