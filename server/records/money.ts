import {roundTo} from '../../core/common/numbers';

/** "$1,000.00" */
export const money = (amount: number, currency = 'USD') =>
  amount.toLocaleString('en-US', {style: 'currency', currency});

/** A price per unit with all of its decimals: "$0.145". */
export const unitMoney = (amount: number) =>
  amount.toLocaleString('en-US', {style: 'currency', currency: 'USD', maximumFractionDigits: 10});

/** 52 or "52.50", for texts in which the app shows an amount exactly as the server has sent it. */
export function printableAmount(dollars: number) {
  const amount = roundTo(dollars, 2);
  return Number.isInteger(amount) ? amount : amount.toFixed(2);
}
