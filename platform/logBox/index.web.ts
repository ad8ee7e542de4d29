/** Browsers show no such box. */
export const disableLogBox = () => {};
