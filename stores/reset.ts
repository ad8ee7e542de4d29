import {compareStructural} from 'mobx';
import {LatestRequest} from '@/core/LatestRequest';

/**
 * Resets the fields of a store to their initial values, except those in `keep`. Responses to earlier requests are
 * ignored.
 */
export function reset<Store extends object>(store: Store, {keep = []}: {keep?: (keyof Store)[]} = {}) {
  const fresh = new (store.constructor as new () => Store)();
  for (const name of Object.keys(fresh) as (keyof Store)[]) {
    const held: unknown = store[name];
    if (held instanceof LatestRequest) held.renew();
    // An empty list isn't replaced by another empty list, because screens would render again and the store would be
    // saved.
    if (!keep.includes(name) && !compareStructural(store[name], fresh[name])) store[name] = fresh[name];
  }
}
