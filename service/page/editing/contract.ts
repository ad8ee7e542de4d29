/*
 * An empty table too, so no command comes from here.
 */
import type {EditCommands} from './Edit';

export const contractCommands: EditCommands = {};
