import type {Dollars} from '@/core/common/money';
import {parseDate} from '@/core/date/parseDate';
import {always, derived, ownId, part, whenNotNull, whenPresent, whenTruthy} from './base/fields';
import type {NonRealmDateCalcInfo} from './NonRealmDateCalcInfo';
import {NonRealmDateCalcInfoManager} from './NonRealmDateCalcInfoManager';
import type {NonRealmPaymentMethod} from './NonRealmPaymentMethod';
import type {NonRealmRefundData} from './NonRealmRefundData';
import {NonRealmRefundDataManager} from './NonRealmRefundDataManager';

const money = () => whenNotNull({as: (value: number | string): Dollars => Number.parseFloat(String(value))});
/** A moment that may never come: null clears it, and a record that does not name it changes nothing. */
const moment = () => whenPresent({as: (text: string | null) => (text ? parseDate(text) : undefined)});
const unlessNull = () => always<boolean | undefined>({only: value => value !== null});

/** What the server tells about one payment of a plan. */
export const paymentFields = {
  id: ownId(),
  /** Files find a payment by it. */
  invoice: whenPresent<string>({only: value => typeof value === 'string'}),
  dueDate: whenTruthy({as: parseDate}),
  dateCalcInfo: part<NonRealmDateCalcInfo>(() => NonRealmDateCalcInfoManager.instance),

  amount: money(),
  tipPaid: money(),
  grandTotal: money(),
  /** What the client has been asked for, while a new version says something else. */
  askedAmount: money(),
  refundData: part<NonRealmRefundData>(() => NonRealmRefundDataManager.instance),

  isPaid: always<boolean>(),
  isPending: always<boolean>(),
  /** Marked as paid by the member. */
  isManual: always<boolean>(),
  /** Set by the plan. */
  firstUnpaid: always<boolean>(),
  paymentMethod: derived<NonRealmPaymentMethod>(),
  chargeDate: moment(),
  chargeId: always<string>(),
  /** How a payment marked by hand was made: "cash", "check" or another text. */
  chargeDescription: always<string>(),

  allowMarkAsPaid: unlessNull(),
  allowRefund: unlessNull(),
  allowSendReminder: always<boolean>(),
  lastReminderTimestamp: always<string | number | null>(),

  estimatedPayoutDate: moment(),
  qnTransactionFeeAmount: always<number>(),
  qnVendorTransferAmount: always<number>(),
  transferredToVendor: always<boolean>(),
  useInstantPayout: always<boolean>(),
  isPaidAndInstant: always<boolean>(),
  allowChargedInstantPayout: always<boolean>(),
  secondsLeftForInstantDepositing: always<number>(),
  instantPayoutTheoreticalFee: always<number>(),
};
