import {managerOf} from './base/managerOf';
import {NonRealmEmailSignature} from './NonRealmEmailSignature';

export const NonRealmEmailSignatureManager = managerOf<NonRealmEmailSignature>(
  'NonRealmEmailSignature',
  () => NonRealmEmailSignature,
);
