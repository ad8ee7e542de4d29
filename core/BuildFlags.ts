/**
 * Holds a flag that is false until other code sets it.
 */
export const BuildFlags = {isTestFlight: false};
