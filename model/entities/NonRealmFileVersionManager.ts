/*
 * Creates the manager of file versions, with the class behind a function.
 */
import {managerOf} from './base/managerOf';
import {NonRealmFileVersion} from './NonRealmFileVersion';

export const NonRealmFileVersionManager = managerOf<NonRealmFileVersion>(
  'NonRealmFileVersion',
  () => NonRealmFileVersion,
);
