import {createContext} from 'react';

/** Tells the sheet around a control that a finger drags it: meanwhile the sheet neither scrolls nor moves. */
export const SheetHold = createContext<(isHeld: boolean) => void>(() => {});
