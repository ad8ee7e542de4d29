/**
 * In a browser, a splash screen fills the time before the first render.
 */
export const IS_SPLASH_SHOWN = true;
