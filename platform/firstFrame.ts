/** A splash screen with the logo, until the app renders for the first time. On phones the window is empty. */
export const IS_SPLASH_SHOWN = false;
