import {managerOf} from './base/managerOf';
import {NonRealmContactFormField} from './NonRealmContactFormField';

export const NonRealmContactFormFieldManager = managerOf<NonRealmContactFormField>(
  'ContactFormField',
  () => NonRealmContactFormField,
);
