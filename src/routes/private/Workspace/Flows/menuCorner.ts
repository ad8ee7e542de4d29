/** The position of the menu button on the card of a smart file. */
export const menuCorner = {position: 'absolute', top: 16, right: 8} as const;
