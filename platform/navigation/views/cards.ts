interface Item {
  exit: {ms: number};
}

/** The cards of a pile: the open ones, and those that are on their way out. */
export interface Cards<T> {
  open: readonly T[];
  shown: readonly T[];
}

export type CardEvent<T> = {opened: readonly T[]} | {cameToRest: T} | {gone: T};

export function changeCards<T extends Item>(cards: Cards<T>, event: CardEvent<T>): Cards<T> {
  if ('opened' in event) return {open: event.opened, shown: withLeaving(cards, event.opened)};

  const {open, shown} = cards;
  const isDropped = (item: T, index: number) =>
    'gone' in event ? item === event.gone : !open.includes(item) && index < shown.indexOf(event.cameToRest);
  return {open, shown: shown.filter((item, index) => !isDropped(item, index))};
}

/** Under a new card: it waits for that card to cover it, instead of fading. */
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
