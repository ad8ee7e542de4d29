import type {Draw} from './Drawing';

/** Invoices, their schedules and the blocks that take payments. */
export const invoiceDrawings: Record<string, Draw> = {};
