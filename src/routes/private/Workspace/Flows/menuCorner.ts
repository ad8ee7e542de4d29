/**
 * Pins an element to its parent's top right corner; `as const` keeps 'absolute' a literal type, as
 * styles require.
 */
export const menuCorner = {position: 'absolute', top: 16, right: 8} as const;
