/*
 * Keeps the one controller that calculates and updates taxes and discounts, for callers that can't
 * import it.
 */
import type {Dollars} from '@/core/common/money';

export type AmountType = 'relative' | 'absolute';
export type Amount = Dollars | string;

interface Payables {
  calculateTax(fileId: string, tax: Amount, type: AmountType): Promise<number>;
  updateDiscount(fileId: string, changes: {discount: Amount | null; discountType: AmountType}): Promise<unknown>;
  updateTax(fileId: string, changes: {tax: Amount; taxType: AmountType}): Promise<unknown>;
}

let controller: Payables;

/**
 * Gives undefined until `configurePayables` has run, so call it when it's needed, not while
 * modules load.
 */
export const payables = () => controller;

/** The stores can't import controllers, so the controller registers itself here. */
export function configurePayables(given: Payables) {
  controller = given;
}
