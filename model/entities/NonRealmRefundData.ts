import {entityWith} from './base/entityWith';
import {always} from './base/fields';

/** A refund to the client, which can still be pending. */
export class NonRealmRefundData extends entityWith({
  isRefunded: always<boolean>(),
  isPending: always<boolean>(),
  refundedAmount: always<number>(),
}) {}
