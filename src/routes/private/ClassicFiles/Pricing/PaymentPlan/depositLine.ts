import {SHORT_MONTH_NAMES} from '@/core/date/names';
import type {NonRealmPayment} from '@/model/entities/NonRealmPayment';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';

/** The bank gives a date without a time, so it's read in UTC and is the same in every time zone. */
export function depositLine(payment: NonRealmPayment, file: NonRealmWorkspaceFile) {
  const {estimatedPayoutDate: day, refundData} = payment;
  const isOwn = file.isOwnerMode() || file.isOwnedByCurrUser();
  if (!day || refundData || !isOwn || !payment.allowShowReceipt()) return undefined;
  return `Est. deposit: ${SHORT_MONTH_NAMES[day.getUTCMonth()]} ${day.getUTCDate()}`;
}
