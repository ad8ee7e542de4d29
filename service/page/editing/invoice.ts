import type {Edit, EditCommands} from './Edit';
import type {Writers} from './typing';

export const invoiceCommands: EditCommands = {};

/** Deletes a payment or an item of the invoice. False when the id is neither. */
export function deleteInvoicePart(_edit: Edit, _id: string) {
  return false;
}

/** What can be typed in an invoice, by the name of the field. */
export const invoiceWriters: Writers = {};
