import {managerOf} from './base/managerOf';
import {NonRealmCustomProjectField} from './NonRealmCustomProjectField';

export const NonRealmCustomProjectFieldManager = managerOf<NonRealmCustomProjectField>(
  'NonRealmCustomProjectField',
  () => NonRealmCustomProjectField,
);
