/** Loads the app as if its address had just been opened. */
export const reloadApp = () => location.reload();
