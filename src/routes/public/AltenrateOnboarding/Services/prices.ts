import {readAmount} from '@/core/common/readAmount';

/** An empty price is none at all; a point still waits for its digits. */
export const isPrice = (text: string) => !text || (readAmount(text) !== undefined && !text.endsWith('.'));

export function totalOf(services: readonly {price: string}[]) {
  const total = services.reduce((sum, {price}) => sum + (readAmount(price) ?? 0), 0);
  return `$${total.toLocaleString('en-US', {minimumFractionDigits: 2, maximumFractionDigits: 2})}`;
}
