import {parseAmount} from '@/core/common/parseAmount';

/** An empty price is none at all; a point still waits for its digits. */
export const isPrice = (text: string) => !text || (parseAmount(text) !== undefined && !text.endsWith('.'));

/** In dollars; what is no amount counts as nothing. */
export const sumOf = (services: readonly {price: string}[]) =>
  services.reduce((cents, {price}) => cents + Math.round((parseAmount(price) ?? 0) * 100), 0) / 100;

export const totalOf = (services: readonly {price: string}[]) =>
  `$${sumOf(services).toLocaleString('en-US', {minimumFractionDigits: 2, maximumFractionDigits: 2})}`;
