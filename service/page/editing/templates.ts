/*
 * An empty table of edit commands: it adds none from here.
 */
import type {EditCommands} from './Edit';

export const templateCommands: EditCommands = {};
