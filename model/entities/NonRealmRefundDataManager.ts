/*
 * Creates the manager for refund entities; the class comes from a function.
 */
import {managerOf} from './base/managerOf';
import {NonRealmRefundData} from './NonRealmRefundData';

export const NonRealmRefundDataManager = managerOf<NonRealmRefundData>('NonRealmRefundData', () => NonRealmRefundData);
