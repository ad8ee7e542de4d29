/*
 * Lets a component read a subscribable value and redraw when it changes.
 */
import {useSyncExternalStore} from 'react';
import type {SubscribableValue} from '@/platform/navigation/tree/SubscribableValue';

export const useSubscribableValue = <Value>(cell: SubscribableValue<Value>) =>
  useSyncExternalStore(cell.subscribe, cell.get, cell.get);
