/**
 * Does nothing under Node, where no page can be reloaded.
 */
export const startAnew = () => {};
