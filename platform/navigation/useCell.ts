/*
 * Subscribes a component to a cell, whose `get` must return the same value between changes.
 */
import {useSyncExternalStore} from 'react';
import type {Cell} from './Cell';

export const useCell = <Value>(cell: Cell<Value>) => useSyncExternalStore(cell.subscribe, cell.get, cell.get);
