export {Fragment as InsetsProvider} from 'react';

/** A browser gives the page its whole window. */
const none = {top: 0, bottom: 0};

export const useInsets = () => none;
export const startInsets = () => none;
