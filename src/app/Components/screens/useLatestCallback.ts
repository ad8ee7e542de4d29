import {useInsertionEffect, useRef, useState} from 'react';

/**
 * One function for the whole life of a component, which does what the latest drawing says. React's `useEffectEvent`
 * keeps to the first drawing wherever `memo` or `observer` is around; that ends with React 19.3.
 */
export function useLatestCallback<Args extends unknown[], Result>(callback: (...args: Args) => Result) {
  const latest = useRef(callback);
  useInsertionEffect(() => {
    latest.current = callback;
  });
  return useState(
    () =>
      (...args: Args) =>
        latest.current(...args),
  )[0];
}
