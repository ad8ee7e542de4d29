import {useEffect} from 'react';

/** Calls back once, after the first drawing. A function that it returns runs when the screen goes. */
export function useOnMount(callback: () => unknown) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: once means once
  useEffect(() => {
    const cleanUp = callback();
    if (typeof cleanUp === 'function') return () => void cleanUp();
  }, []);
}
