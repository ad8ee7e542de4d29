import {useEffect, useState} from 'react';
import {StoreAccess} from '@/core/StoreAccess';
import type {RootStore} from '@/stores/rootStore';

/** What a screen reads of the stores without waiting for them: undefined until they are there. */
export function useStored<Value>(read: (stores: RootStore) => Value) {
  const [value, setValue] = useState(() => {
    const stores = StoreAccess.get();
    return stores && read(stores);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is read stays the same
  useEffect(() => StoreAccess.follow(read, setValue), []);
  return value;
}
