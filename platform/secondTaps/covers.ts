import {useEffect} from 'react';

let covers: object[] = [];

export const frontCover = () => covers.at(-1);

/** For a sheet or a dialog that may lie over its own screen. A phone asks what is in front; a browser makes the rest inert. */
export function useCover(isOpen: boolean) {
  useEffect(() => {
    if (!isOpen) return;
    const cover = {};
    covers = [...covers, cover];
    return () => {
      covers = covers.filter(other => other !== cover);
    };
  }, [isOpen]);
}
