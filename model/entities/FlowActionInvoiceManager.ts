/*
 * Provides the manager for invoice progress records, resolving their class lazily.
 */
import {managerOf} from './base/managerOf';
import {FlowActionInvoice} from './FlowActionInvoice';

export const FlowActionInvoiceManager = managerOf<FlowActionInvoice>('FlowActionInvoice', () => FlowActionInvoice);
