import type {EditCommands} from './Edit';

export const invoiceCommands: EditCommands = {};
