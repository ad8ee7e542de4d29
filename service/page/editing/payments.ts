import type {EditCommands} from './Edit';

export const paymentCommands: EditCommands = {};
