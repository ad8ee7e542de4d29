import {createContext, type ReactNode, use, useEffect, useRef} from 'react';

/** The surrounding sheet provides this function, which scrolls it to its end. */
export const ShowSheetEnd = createContext(() => {});

/** Content at the end of a sheet that appears after a choice. The sheet then scrolls to it. */
export function Expandable({isOpen, children}: {isOpen: boolean; children: ReactNode}) {
  const showEnd = use(ShowSheetEnd);
  const wasOpen = useRef(isOpen);
  useEffect(() => {
    if (isOpen && !wasOpen.current) showEnd();
    wasOpen.current = isOpen;
  }, [isOpen, showEnd]);
  return isOpen ? children : null;
}
