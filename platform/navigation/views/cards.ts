import type {Place} from './Place';

interface Item {
  isAtRest: boolean;
  isTransparent: boolean;
  exit: {ms: number};
}

/** `shown` includes those that are closing. */
export interface Cards<T> {
  open: readonly T[];
  shown: readonly T[];
  /** The items whose first frame is on the screen. */
  painted: readonly T[];
}

export type CardEvent<T> = {opened: readonly T[]} | {painted: T} | {cameToRest: T} | {gone: T};

export function changeCards<T extends Item>(cards: Cards<T>, event: CardEvent<T>): Cards<T> {
  const {open, shown, painted} = cards;
  if ('opened' in event) {
    const {opened} = event;
    return {open: opened, shown: withLeaving(cards, opened), painted: painted.filter(item => opened.includes(item))};
  }
  if ('painted' in event) return {...cards, painted: [...painted, event.painted]};

  const isDropped = (item: T, index: number) =>
    'gone' in event ? item === event.gone : !open.includes(item) && index < shown.indexOf(event.cameToRest);
  return {...cards, shown: shown.filter((item, index) => !isDropped(item, index))};
}

/** Only changes after the first frame of the item above it, so that the change doesn't delay this frame. */
export function placeOf<T extends Item>({open, painted}: Cards<T>, item: T): Place {
  const above = open.slice(open.indexOf(item) + 1);
  return {
    isReachable: !above.some(other => other.isAtRest || painted.includes(other)),
    isVisible: !above.some(({isAtRest, isTransparent}) => isAtRest && !isTransparent),
    isAtRest: item.isAtRest,
  };
}

/** Whether a closed item is below an open one. It then stays until the open one covers it, instead of fading out. */
export const isReplaced = <T>({open, shown}: Cards<T>, item: T) =>
  shown.slice(shown.indexOf(item) + 1).some(other => open.includes(other));

function withLeaving<T extends Item>({open, shown}: Cards<T>, opened: readonly T[]) {
  const front = open.at(-1);
  const hasNewFront = !shown.includes(opened[opened.length - 1]);
  const stays = (item: T) => !open.includes(item) || (item === front && (hasNewFront || item.exit.ms > 0));

  const result = [...opened];
  for (const [index, item] of shown.entries()) {
    if (opened.includes(item) || !stays(item)) continue;
    const below = shown.slice(0, index).findLast(other => result.includes(other));
    result.splice(below ? result.indexOf(below) + 1 : 0, 0, item);
  }
  return result;
}
