/*
 * Builds the manager for `Opportunity` entities, reading the class lazily.
 */
import {managerOf} from './base/managerOf';
import {Opportunity} from './Opportunity';

export const OpportunitiesManager = managerOf<Opportunity>('Opportunity', () => Opportunity);
