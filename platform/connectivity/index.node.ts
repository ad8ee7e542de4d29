/*
 * Keeps a connection type in memory in place of a real network. `setConnection` changes it and
 * tells the subscribers.
 */
import {Listeners} from '../Listeners';
import type {ConnectionType, Connectivity} from './types';

let type: ConnectionType = 'wifi';
const listeners = new Listeners<ConnectionType>();

export const connectivity: Connectivity = {current: async () => type, subscribe: listeners.subscribe};

export function setConnection(next: ConnectionType) {
  // Stored before the emit, so a listener that asks `current` already gets the new type.
  type = next;
  listeners.emit(next);
}
