import {SHORT_MONTH_NAMES} from '@/core/date/names';
import type {NonRealmPayment} from '@/model/entities/NonRealmPayment';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';

/** When the money arrives at the member's bank. The bank tells a day, not a moment, so it is the same one everywhere. */
export function depositLine(payment: NonRealmPayment, file: NonRealmWorkspaceFile) {
  const {estimatedPayoutDate: day, refundData} = payment;
  const isOwn = file.isOwnerMode() || file.isOwnedByCurrUser();
  if (!day || refundData || !isOwn || !payment.allowShowReceipt()) return undefined;
  return `Est. deposit: ${SHORT_MONTH_NAMES[day.getUTCMonth()]} ${day.getUTCDate()}`;
}
