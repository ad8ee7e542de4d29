import {compareStructural} from 'mobx';
import {LatestRequest} from '@/core/LatestRequest';

/** Responses to earlier requests are ignored. */
export function reset<Store extends object>(store: Store, {keep = []}: {keep?: (keyof Store)[]} = {}) {
  const fresh = new (store.constructor as new () => Store)();
  for (const name of Object.keys(fresh) as (keyof Store)[]) {
    const held: unknown = store[name];
    if (held instanceof LatestRequest) held.invalidate();
    // Without this comparison, an empty list that replaces an empty list would render screens and save the store.
    if (!keep.includes(name) && !compareStructural(store[name], fresh[name])) store[name] = fresh[name];
  }
}
