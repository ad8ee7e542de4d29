import type {Dollars} from '@/core/common/money';
import {parseDate} from '@/core/date/parseDate';
import {always, derived, ownId, part, whenNotNull, whenPresent, whenTruthy} from './base/fields';
import type {NonRealmDateCalcInfo} from './NonRealmDateCalcInfo';
import {NonRealmDateCalcInfoManager} from './NonRealmDateCalcInfoManager';
import type {NonRealmPaymentMethod} from './NonRealmPaymentMethod';
import type {NonRealmRefundData} from './NonRealmRefundData';
import {NonRealmRefundDataManager} from './NonRealmRefundDataManager';

const money = () => whenNotNull({as: (value: number | string): Dollars => Number.parseFloat(String(value))});
/** A time that can be missing. Null clears the field, and a record without the key doesn't change it. */
const moment = () => whenPresent({as: (text: string | null) => (text ? parseDate(text) : undefined)});
const unlessNull = () => always<boolean | undefined>({only: value => value !== null});

export const paymentFields = {
  id: ownId(),
  /** The id of the invoice. Files use it to find the payment. */
  invoice: whenPresent<string>({only: value => typeof value === 'string'}),
  dueDate: whenTruthy({as: parseDate}),
  dateCalcInfo: part<NonRealmDateCalcInfo>(() => NonRealmDateCalcInfoManager.instance),

  amount: money(),
  tipPaid: money(),
  grandTotal: money(),
  /** The amount that the client was asked to pay, if a newer version of the file has a different one. */
  askedAmount: money(),
  refundData: part<NonRealmRefundData>(() => NonRealmRefundDataManager.instance),

  isPaid: always<boolean>(),
  isPending: always<boolean>(),
  /** Whether the member has marked the payment as paid. */
  isManual: always<boolean>(),
  /** Set by `NonRealmPaymentsContainer`. */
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
