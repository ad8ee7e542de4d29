/*
 * Again an empty table: no command is defined here.
 */
import type {EditCommands} from './Edit';

export const scheduleCommands: EditCommands = {};
