import {useEffect} from 'react';

/** If `callback` returns a function, that is called when the component unmounts. */
export function useOnMount(callback: () => unknown) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the callback must run only once
  useEffect(() => {
    const cleanUp = callback();
    if (typeof cleanUp === 'function') return () => void cleanUp();
  }, []);
}
