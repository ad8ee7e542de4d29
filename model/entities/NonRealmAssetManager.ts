/*
 * Provides the manager for asset records, resolving their class lazily.
 */
import {managerOf} from './base/managerOf';
import {NonRealmAsset} from './NonRealmAsset';

export const NonRealmAssetManager = managerOf<NonRealmAsset>('Asset', () => NonRealmAsset);
