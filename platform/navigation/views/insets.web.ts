import type {ReactNode} from 'react';

export {Fragment as InsetsProvider} from 'react';

export const RoomToLeave = ({children}: {top: number; bottom: number; children: ReactNode}) => children;

/** In browsers, no system bar covers the page. */
const none = {top: 0, bottom: 0};

export const useInsets = () => none;
export const startInsets = () => none;
