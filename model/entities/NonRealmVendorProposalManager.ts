/*
 * Creates the manager for proposal entities; the class comes from a function.
 */
import {managerOf} from './base/managerOf';
import {NonRealmVendorProposal} from './NonRealmVendorProposal';

export const NonRealmVendorProposalManager = managerOf<NonRealmVendorProposal>(
  'NonRealmVendorProposal',
  () => NonRealmVendorProposal,
);
