/** Where something lies among what is open. */
export interface Place {
  /** Nothing above it catches touches. */
  isReachable: boolean;
  /** Nothing opaque lies on it. */
  isInSight: boolean;
  /** Its own transition is over. */
  isAtRest: boolean;
}

interface Item {
  isAtRest: boolean;
  isTransparent: boolean;
}

/** What covers an item has come to rest: until then the item stays as it is, which spares the first frame work. */
export function placeOf<T extends Item>(item: T, items: readonly T[]): Place {
  const covers = items.slice(items.indexOf(item) + 1).filter(({isAtRest}) => isAtRest);
  return {
    isReachable: covers.length === 0,
    isInSight: covers.every(({isTransparent}) => isTransparent),
    isAtRest: item.isAtRest,
  };
}
