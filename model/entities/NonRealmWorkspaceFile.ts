import {entityWith} from './base/entityWith';
import {always, whenNotNull} from './base/fields';

/** One classic file of a project: a proposal, an invoice, a contract, a questionnaire or a brochure. */
export class NonRealmWorkspaceFile extends entityWith({
  id: always<string>(),
  title: whenNotNull<string>({from: 'fileTitle'}),
  type: whenNotNull<string>({from: 'fileType'}),
  paymentType: whenNotNull<string>(),
}) {
  get isRecurringPayment() {
    return this.paymentType === 'recurring';
  }
}
