/*
 * Provides the manager for agreement records, resolving their class lazily.
 */
import {managerOf} from './base/managerOf';
import {NonRealmAgreement} from './NonRealmAgreement';

export const NonRealmAgreementManager = managerOf<NonRealmAgreement>('NonRealmAgreement', () => NonRealmAgreement);
