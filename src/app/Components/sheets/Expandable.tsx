import {createContext, type ReactNode, use, useEffect, useRef} from 'react';

/** Of the sheet around: brings its end into sight. */
export const ShowSheetEnd = createContext(() => {});

/** What a choice unfolds at the end of a sheet. */
export function Expandable({isOpen, children}: {isOpen: boolean; children: ReactNode}) {
  const showEnd = use(ShowSheetEnd);
  const wasOpen = useRef(isOpen);
  useEffect(() => {
    if (isOpen && !wasOpen.current) showEnd();
    wasOpen.current = isOpen;
  }, [isOpen, showEnd]);
  return isOpen ? children : null;
}
