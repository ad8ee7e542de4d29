/** Loads the app as if its address had just been opened. */
export const startAnew = () => location.reload();
