/** Whether the nest is to be seen before the app draws, and until it does. A phone shows an empty window. */
export const IS_SPLASH_SHOWN = false;
