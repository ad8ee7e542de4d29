import {entityWith} from './base/entityWith';
import {always} from './base/fields';

/** Money that went back to the client, or is on its way. */
export class NonRealmRefundData extends entityWith({
  isRefunded: always<boolean>(),
  isPending: always<boolean>(),
  refundedAmount: always<number>(),
}) {}
