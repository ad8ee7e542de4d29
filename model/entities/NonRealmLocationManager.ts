/*
 * Creates the manager of locations, with the class resolved lazily.
 */
import {managerOf} from './base/managerOf';
import {NonRealmLocation} from './NonRealmLocation';

export const NonRealmLocationManager = managerOf<NonRealmLocation>('NonRealmLocation', () => NonRealmLocation);
