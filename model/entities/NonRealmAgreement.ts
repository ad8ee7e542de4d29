/*
 * Keeps the signatures of an agreement, with their keys in camel case. The list starts out empty,
 * so callers can loop over it directly.
 */
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import {entityWith} from './base/entityWith';
import {ownId, whenNotNull} from './base/fields';

type ContractSignature = {signeeId: string; [name: string]: unknown};

export class NonRealmAgreement extends entityWith({
  id: ownId(),
  contractSignatures: whenNotNull({as: toCamelCaseKeys<ContractSignature[]>, initially: []}),
}) {
  getContractSignatures() {
    return this.contractSignatures;
  }
}
