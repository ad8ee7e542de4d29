import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import {NonRealmVendorProposal} from './NonRealmVendorProposal';

export class NonRealmVendorProposalManager extends NonRealmBaseManager<NonRealmVendorProposal> {
  static readonly instance = new NonRealmVendorProposalManager();
  readonly MODEL_NAME = 'NonRealmVendorProposal';

  getModelWrapper() {
    return NonRealmVendorProposal;
  }
}
