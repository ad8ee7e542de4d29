/*
 * Turns stored amounts and percentages into the texts of the input fields, and typed texts back
 * into numbers. openingTexts fills both fields, typedValue reads a text, and amountFault checks
 * the value that was read against the range of the method. Equal payments have no typed text, so
 * TypedMethod leaves them out.
 */
import type {InvoicePaymentRecord} from '@/bridge/PageReports';
import {EAmountCalcType} from '@/constants/InvoiceEnums';
import {plainPrice} from '@/core/common/money';
import {roundTo} from '@/core/common/numbers';
import {parseAmount, parsePercentage} from '@/core/common/parseAmount';
import {SmartFilesUtil} from '@/core/SmartFilesUtil';

const {FIXED, PERCENTAGE, DIVIDE_EQUALLY} = EAmountCalcType;
const {setPaymentScheduleEditAmountInputText} = SmartFilesUtil;

/** In the order of the tabs. */
export const CALCULATION_METHODS: Readonly<Record<EAmountCalcType, string>> = {
  [FIXED]: 'Custom',
  [PERCENTAGE]: 'Percentage',
  [DIVIDE_EQUALLY]: 'Equal payments',
};

type TypedMethod = Exclude<EAmountCalcType, typeof DIVIDE_EQUALLY>;

const MIN_AMOUNT = 0.5;

/**
 * A missing value and 0 both give an empty text, since `0 || ''` is ''. A percentage of 33.333 is
 * rounded first and opens as 33.33%.
 */
const opening = (value = 0, method: TypedMethod) =>
  setPaymentScheduleEditAmountInputText('', String(roundTo(value, 2) || ''), method, true);

export const openingTexts = ({amount, percentage}: InvoicePaymentRecord): Record<TypedMethod, string> => ({
  [FIXED]: opening(amount, FIXED),
  [PERCENTAGE]: opening(percentage, PERCENTAGE),
});

/** Reads an amount or a percentage, and rounds it to two decimals. */
export function typedValue(text: string) {
  // The percent sign alone selects the parser, so the text of a percentage has to keep it at the
  // end.
  const value = text.endsWith('%') ? parsePercentage(text) : parseAmount(text);
  return value === undefined ? undefined : roundTo(value, 2);
}

/** Returns an error message if the web page wouldn't accept the typed value. */
export function amountFault(method: TypedMethod, text: string, most = 0) {
  const value = typedValue(text);
  // With the default `most` of 0 no fixed amount fits, because the range would run from 0.5 to 0.
  const [from, to] = method === FIXED ? [MIN_AMOUNT, most] : [0, 100];
  if (value !== undefined && value >= from && value <= to) return '';
  return method === FIXED
    ? `Enter an amount from $0.50 to ${plainPrice(most)}.`
    : 'Enter a percentage value between 0 to 100.';
}
