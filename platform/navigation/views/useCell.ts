/*
 * Redraws a component whenever the cell it reads changes.
 */
import {useSyncExternalStore} from 'react';
import type {Cell} from '@/platform/navigation/tree/Cell';

export const useCell = <Value>(cell: Cell<Value>) => useSyncExternalStore(cell.subscribe, cell.get, cell.get);
