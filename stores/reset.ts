/** Gives the fields of a store their first values again, all but those that outlive the member. */
export function reset<Store extends object>(store: Store, {keep = []}: {keep?: (keyof Store)[]} = {}) {
  const fresh = new (store.constructor as new () => Store)();
  for (const name of Object.keys(fresh) as (keyof Store)[]) {
    if (!keep.includes(name)) store[name] = fresh[name];
  }
}
