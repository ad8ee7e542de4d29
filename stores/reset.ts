import {compareStructural} from 'mobx';
import {LatestRequest} from '@/core/LatestRequest';

/** Gives the fields of a store their first values again, all but those that outlive the member. Late answers are lost. */
export function reset<Store extends object>(store: Store, {keep = []}: {keep?: (keyof Store)[]} = {}) {
  const fresh = new (store.constructor as new () => Store)();
  for (const name of Object.keys(fresh) as (keyof Store)[]) {
    const held: unknown = store[name];
    if (held instanceof LatestRequest) held.renew();
    // An empty list in place of an empty list would redraw and save for nothing.
    if (!keep.includes(name) && !compareStructural(store[name], fresh[name])) store[name] = fresh[name];
  }
}
