import type {InvoicePaymentRecord} from '@/bridge/PageReports';
import {EAmountCalcType} from '@/constants/InvoiceEnums';
import {plainPrice} from '@/core/common/money';
import {roundTo} from '@/core/common/numbers';
import {parseAmount} from '@/core/common/parseAmount';
import {DateFormats} from '@/core/DateFormats';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {parseDate} from '@/core/date/parseDate';
import {SmartFilesUtil} from '@/core/SmartFilesUtil';

const A_THIRD_DECIMAL = /\.\d{3,}$/;

/** The part of the payment that hasn't been refunded yet. */
export const refundableOf = ({amount, refundedAmount = 0}: InvoicePaymentRecord) =>
  Math.max(0, roundTo(amount - refundedAmount, 2));

/** The day is left out if it's unknown. */
export function originalPayment({amount, paidOn}: InvoicePaymentRecord) {
  const day = parseDate(paidOn);
  return `Original payment: ${plainPrice(amount)}${day ? ` on ${formatWithPattern(day, DateFormats.MONTH_DATE_YEAR_FORMAT)}` : ''}`;
}

/** Returns the text of the field after a change. A third decimal isn't accepted. */
export function nextRefundText(before: string, typed: string) {
  if (A_THIRD_DECIMAL.test(typed)) return before;
  return SmartFilesUtil.setPaymentScheduleEditAmountInputText(before, typed, EAmountCalcType.FIXED);
}

/** Returns the amount to refund, or undefined if the typed text isn't a possible amount. */
export function refundOf(text: string, most: number) {
  const amount = roundTo(parseAmount(text) ?? 0, 2);
  return amount > 0 && amount <= most ? amount : undefined;
}
