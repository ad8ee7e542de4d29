import type {Dollars} from '@/core/common/money';

export type AmountType = 'relative' | 'absolute';
export type Amount = Dollars | string;

/** What the editors of a proposal's or an invoice's grand total ask of the server. */
interface Payables {
  calculateTax(fileId: string, tax: Amount, type: AmountType): Promise<number>;
  updateDiscount(fileId: string, changes: {discount: Amount | null; discountType: AmountType}): Promise<unknown>;
  updateTax(fileId: string, changes: {tax: Amount; taxType: AmountType}): Promise<unknown>;
}

let controller: Payables;

export const payables = () => controller;

/** The controller of these files stands above the stores and hands itself over. */
export function configurePayables(given: Payables) {
  controller = given;
}
