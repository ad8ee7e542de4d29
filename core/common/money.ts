import {groupThousands, isWhole, roundTo} from './numbers';
import {capitalizeFirstLetter} from './text';

declare const unit: unique symbol;

/** Client payments, prices and fees: any number that does not count cents. */
export type Dollars = number & {readonly [unit]?: 'dollars'};
/** What the bank tells, always whole. */
export type Cents = number & {readonly [unit]: 'cents'};

type Amount = Dollars | string | null | undefined;

const toNumber = (amount: Amount) => Number.parseFloat(String(amount));

/** The amount with what is added to it, such as a tip. What is no number comes back as it is. */
export function paymentPriceToFloat(amount: Amount, extra?: Amount): Amount {
  const sum = toNumber(amount);
  return Number.isNaN(sum) ? amount : sum + (toNumber(extra) || 0);
}

/** The number without a currency: "1,234.50", "1,234". Whole sums lose their cents unless `trimWhole` is false. */
export function formatMoneySum(value: Amount, withDecimals = true, trimWhole = true): string {
  const sum = toNumber(value);
  if (Number.isNaN(sum)) return value as string;
  const decimals = !withDecimals || (trimWhole && isWhole(sum)) ? 0 : 2;
  return groupThousands(roundTo(sum, decimals).toFixed(decimals));
}

export const formatPaymentPrice = (amount: Amount, extra?: Amount, withDecimals?: boolean, trimWhole?: boolean) =>
  formatMoneySum(paymentPriceToFloat(amount, extra), withDecimals, trimWhole);

/** "-$1,234.5": at most two decimals, but for the price of one thing. */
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

/** "$1234.5": a price of a smart file's invoice, as its page writes it. */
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
