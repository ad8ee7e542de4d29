/**
 * Does nothing, since Node has no page to load again.
 */
export const reloadApp = () => {};
