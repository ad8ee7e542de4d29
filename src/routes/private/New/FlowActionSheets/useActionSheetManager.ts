/*
 * Connects a `sheetStack` to React: the stack decides which sheet comes next, and its `onShow` is
 * the state setter, so a new state renders the component again.
 */
import {useState} from 'react';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {type DEFAULT_STATE, sheetStack} from './sheetStack';

interface SheetGroup<State> {
  initialState: State;
  /** Called when the last sheet of the group has closed. */
  onDefaultState?(): void;
}

export function useActionSheetManager<State extends string>({initialState, onDefaultState}: SheetGroup<State>) {
  const [viewState, onShow] = useState<State | typeof DEFAULT_STATE>(initialState);
  const onEnd = useLatestCallback(() => onDefaultState?.());
  // Created once per mounted component, since a new stack would lose the history. A later change
  // of `initialState` has no effect.
  const [stack] = useState(() => sheetStack<State>(initialState, {onShow, onEnd}));
  return {viewState, ...stack};
}
