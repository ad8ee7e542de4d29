/*
 * Provides the manager for the content clients see, resolving its class lazily.
 */
import {managerOf} from './base/managerOf';
import {NonRealmActiveContent} from './NonRealmActiveContent';

export const NonRealmActiveContentManager = managerOf<NonRealmActiveContent>(
  'NonRealmActiveContent',
  () => NonRealmActiveContent,
);
