import {createContext} from 'react';

/**
 * A control calls this function when the member starts or stops dragging it. Meanwhile, the sheet around the control
 * neither scrolls nor moves.
 */
export const SheetHold = createContext<(isHeld: boolean) => void>(() => {});
