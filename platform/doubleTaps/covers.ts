import {useEffect} from 'react';

let covers: object[] = [];

export const frontCover = () => covers.at(-1);

/**
 * For a sheet or a dialog that may lie over its own screen, and for steps of which one is shown. A phone asks what is in
 * front; a browser makes the rest inert.
 */
export function useCover(isOpen: boolean, step?: number) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: another step is another front
  useEffect(() => {
    if (!isOpen) return;
    const cover = {};
    covers = [...covers, cover];
    return () => {
      covers = covers.filter(other => other !== cover);
    };
  }, [isOpen, step]);
}
