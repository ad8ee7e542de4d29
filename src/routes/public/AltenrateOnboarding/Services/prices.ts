import {parseAmount} from '@/core/common/parseAmount';

/**
 * Whether the text is a complete price. An empty text counts as no price. After a decimal point, digits are still
 * missing.
 */
export const isPrice = (text: string) => !text || (parseAmount(text) !== undefined && !text.endsWith('.'));

/** The sum in dollars. Texts that aren't an amount count as 0. */
export const sumOf = (services: readonly {price: string}[]) =>
  services.reduce((cents, {price}) => cents + Math.round((parseAmount(price) ?? 0) * 100), 0) / 100;

export const totalOf = (services: readonly {price: string}[]) =>
  `$${sumOf(services).toLocaleString('en-US', {minimumFractionDigits: 2, maximumFractionDigits: 2})}`;
