/**
 * Returns the scroll position of a page when it replaces another one. While the header is open, the page starts right
 * below it. If the header has collapsed, the page keeps the position at which the member left it.
 */
export const alignedOffset = (left: number, own: number, distance: number) =>
  left < distance ? left : Math.max(own, distance);
