export const DEFAULT_STATE = 'DEFAULT_STATE';

interface Listener<State> {
  onShow(state: State | typeof DEFAULT_STATE): void;
  onEnd?(): void;
}

/**
 * The way through a group of sheets of which one shows at a time. `goto` names the next one, which comes when the sheet
 * on screen has closed and reported so; a sheet that closes without it leads back to the one before.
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
  /** The first flag ends the group at once, the second keeps it when nothing is left to go back to. */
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
    /** Of the group's main sheet: unless it leads to another one, the group ends with it, whatever came before. */
    onCloseMain: () => onCloseFinish(!next),
  };
}
