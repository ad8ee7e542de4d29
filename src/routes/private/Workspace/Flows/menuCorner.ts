/** Where the menu button lies on a smart file's card. */
export const menuCorner = {position: 'absolute', top: 16, right: 8} as const;
