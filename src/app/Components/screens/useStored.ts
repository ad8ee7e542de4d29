import {useEffect, useState} from 'react';
import {StoreAccess} from '@/core/StoreAccess';
import type {RootStore} from '@/stores/rootStore';

/** Reads a value from the stores without loading them. Returns undefined until the stores have loaded. */
export function useStored<Value>(read: (stores: RootStore) => Value) {
  const [value, setValue] = useState(() => {
    const stores = StoreAccess.get();
    return stores && read(stores);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: `read` always reads the same value
  useEffect(() => StoreAccess.follow(read, setValue), []);
  return value;
}
