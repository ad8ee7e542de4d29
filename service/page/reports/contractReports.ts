/*
 * An empty table of reporters: it reports on no block type.
 */
import type {Reporter} from './blockReport';

export const contractReports: Record<string, Reporter> = {};
