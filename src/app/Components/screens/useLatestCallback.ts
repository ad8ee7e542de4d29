import {useInsertionEffect, useRef, useState} from 'react';

/**
 * Returns a function that stays the same until the component unmounts, and always calls the `callback` of the latest
 * render. In components with `memo` or `observer`, React's `useEffectEvent` keeps calling the one of the first render.
 * React 19.3 fixes this.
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
