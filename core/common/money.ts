import {groupThousands, isWhole, roundTo} from './numbers';
import {capitalizeFirstLetter} from './text';

declare const unit: unique symbol;

/** Payments of clients, prices and fees. All numbers are accepted except `Cents`. */
export type Dollars = number & {readonly [unit]?: 'dollars'};
/** Amounts from the bank, which are always whole numbers. */
export type Cents = number & {readonly [unit]: 'cents'};

type Amount = Dollars | string | null | undefined;

const toNumber = (amount: Amount) => Number.parseFloat(String(amount));

/** Adds `extra`, such as a tip, to the amount. An amount that isn't a number is returned unchanged. */
export function paymentPriceToFloat(amount: Amount, extra?: Amount): Amount {
  const sum = toNumber(amount);
  return Number.isNaN(sum) ? amount : sum + (toNumber(extra) || 0);
}

/** "1,234.50", "1,234". Whole amounts have no cents unless `trimWhole` is false. */
export function formatMoneySum(value: Amount, withDecimals = true, trimWhole = true): string {
  const sum = toNumber(value);
  if (Number.isNaN(sum)) return value as string;
  const decimals = !withDecimals || (trimWhole && isWhole(sum)) ? 0 : 2;
  return groupThousands(roundTo(sum, decimals).toFixed(decimals));
}

export const formatPaymentPrice = (amount: Amount, extra?: Amount, withDecimals?: boolean, trimWhole?: boolean) =>
  formatMoneySum(paymentPriceToFloat(amount, extra), withDecimals, trimWhole);

/** Returns for example "-$1,234.5". Only the price of a single item can have more than two decimals. */
export function formatPriceWithCurrency(
  value?: Amount,
  symbol?: string | null,
  {minimumFractionDigits = 0, maximumFractionDigits = 2} = {},
) {
  const amount = toNumber(value) || 0;
  const size = roundTo(Math.abs(amount), isWhole(amount) ? 0 : maximumFractionDigits);
  const decimals = Math.max(minimumFractionDigits, String(size).split('.')[1]?.length ?? 0);
  return `${amount < 0 ? '-' : ''}${symbol || '$'}${groupThousands(size.toFixed(decimals))}`;
}

/** Returns for example "$1234.5", as the web page of a smart file shows the prices of an invoice. */
export const plainPrice = (amount: Dollars) => `$${roundTo(amount, 2)}`;

/** "$1234.50", as on receipts. */
export const receiptPrice = (amount: Dollars = 0) => `$${roundTo(amount, 2).toFixed(2)}`;

/** "1,234.50", without a currency. */
export const formatCents = (cents: Cents) => formatMoneySum(cents / 100, true, false);

export const toCents = (dollars: Dollars) => Math.round(dollars * 100) as Cents;

export const formatInteger = <Value>(value: Value) =>
  typeof value === 'number' ? groupThousands(String(roundTo(value, 3))) : value;

const paymentMethods: Record<string, string> = {
  PaymentMethodStripeCard: 'CC',
  credit_card: 'CC',
  bank_account: 'Bank Transfer',
};

export const translatePaymentOption = (method: string) =>
  paymentMethods[method] ?? capitalizeFirstLetter(method.toLowerCase());
