export const DEFAULT_STATE = 'DEFAULT_STATE';

interface Listener<State> {
  onShow(state: State | typeof DEFAULT_STATE): void;
  onEnd?(): void;
}

/**
 * Manages a group of sheets, of which one is shown at a time. `goto` sets the next sheet, which opens when the current
 * one has closed. If a sheet closes without `goto`, the previous sheet opens again.
 */
export function sheetStack<State extends string>(initialState: State, {onShow, onEnd}: Listener<State>) {
  const history: State[] = [initialState];
  let next: State | undefined;
  let hasEnded = false;

  const end = () => {
    if (hasEnded) return;
    hasEnded = true;
    onShow(DEFAULT_STATE);
    onEnd?.();
  };
  /** `isEnd` ends the whole group. `isKeptOpen` keeps the group open if there is no previous sheet. */
  const onCloseFinish = (isEnd = false, isKeptOpen = false) => {
    const target = next;
    next = undefined;
    if (isEnd) return end();
    if (target) history.push(target);
    else history.pop();
    const current = history.at(-1);
    if (current) onShow(current);
    else if (!isKeptOpen) end();
  };

  return {
    goto(state: State) {
      next = state;
    },
    onCloseFinish,
    /**
     * For the group's main sheet. If it closes without `goto`, the whole group ends, even if other sheets came before
     * it.
     */
    onCloseMain: () => onCloseFinish(!next),
  };
}
