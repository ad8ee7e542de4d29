import {useRef, useState} from 'react';

export const DEFAULT_STATE = 'DEFAULT_STATE';

interface SheetGroup<State> {
  initialState: State;
  /** The group has ended. */
  onDefaultState?(): void;
}

/**
 * Shows the sheets of a group one after the other. `goto` names the next one, which comes when the sheet on screen has
 * closed and reported so; a sheet that closes without it leads back to the one before.
 */
export function useActionSheetManager<State extends string>({initialState, onDefaultState}: SheetGroup<State>) {
  const [viewState, setViewState] = useState<State | typeof DEFAULT_STATE>(initialState);
  const group = useRef({history: [initialState], next: undefined as State | undefined, hasEnded: false}).current;

  const end = () => {
    if (group.hasEnded) return;
    group.hasEnded = true;
    setViewState(DEFAULT_STATE);
    onDefaultState?.();
  };

  return {
    viewState,
    goto(state: State) {
      group.next = state;
    },
    onCloseFinish(isEnd = false, isKeptOpen = false) {
      const {history, next} = group;
      group.next = undefined;
      if (isEnd) return end();
      if (next) history.push(next);
      else history.pop();
      const current = history.at(-1);
      if (current) setViewState(current);
      else if (!isKeptOpen) end();
    },
  };
}
