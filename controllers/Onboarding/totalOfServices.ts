import {readAmount} from '@/core/common/readAmount';

/** What the services come to, in dollars; a price that is missing or no amount counts as nothing. */
export const totalOfServices = (services: readonly {price: string}[]) =>
  Math.round(services.reduce((cents, {price}) => cents + (readAmount(price) ?? 0) * 100, 0)) / 100;
