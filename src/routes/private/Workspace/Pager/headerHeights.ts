/** From the top of the screen to the bottom of the tabs. */
export const HEADER_HEIGHT = 248;

/** The height of the top bar and the tabs, without the system's status bar. */
const COLLAPSED_HEIGHT = 84;

export const collapsedHeight = (statusBarHeight: number) => COLLAPSED_HEIGHT + statusBarHeight;

/** How far a page has to be scrolled until only the top bar and the tabs are left of the header. */
export const collapseDistance = (statusBarHeight: number) => HEADER_HEIGHT - collapsedHeight(statusBarHeight);
