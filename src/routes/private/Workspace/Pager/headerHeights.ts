/** From the top of the screen to the lower edge of the tabs. */
export const HEADER_HEIGHT = 248;

/** Room for the top bar and the tabs, without the system's own bar. */
const COLLAPSED_HEIGHT = 84;

export const collapsedHeight = (statusBarHeight: number) => COLLAPSED_HEIGHT + statusBarHeight;

/** How far a page scrolls until nothing but the two bars is left of the header. */
export const collapseDistance = (statusBarHeight: number) => HEADER_HEIGHT - collapsedHeight(statusBarHeight);
