/*
 * Provides the manager for automatic expiration records, resolving their class lazily.
 */
import {managerOf} from './base/managerOf';
import {NonRealmAutoExpiration} from './NonRealmAutoExpiration';

export const NonRealmAutoExpirationManager = managerOf<NonRealmAutoExpiration>(
  'NonRealmAutoExpiration',
  () => NonRealmAutoExpiration,
);
