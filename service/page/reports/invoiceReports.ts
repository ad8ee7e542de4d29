import type {Reporter} from './blockReport';

/** Invoices, their schedules and the blocks that take payments. */
export const invoiceReports: Record<string, Reporter> = {};
