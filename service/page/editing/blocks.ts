/*
 * An empty table, which adds no command to the editor.
 */
import type {EditCommands} from './Edit';

export const blockCommands: EditCommands = {};
