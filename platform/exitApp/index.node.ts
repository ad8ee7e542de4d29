/**
 * Does nothing, so code that exits the app runs in Node.
 */
export const exitApp = () => {};
