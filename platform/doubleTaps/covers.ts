import {useEffect} from 'react';

let covers: object[] = [];

export const frontCover = () => covers.at(-1);

/**
 * Tells `isStray` that a sheet or dialog covers a part of its own screen, or that a screen with several steps shows
 * another `step`. Only phones need this: in browsers, everything that is covered is inert.
 */
export function useCover(isOpen: boolean, step?: number) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: another step counts as another cover
  useEffect(() => {
    if (!isOpen) return;
    const cover = {};
    covers = [...covers, cover];
    return () => {
      covers = covers.filter(other => other !== cover);
    };
  }, [isOpen, step]);
}
