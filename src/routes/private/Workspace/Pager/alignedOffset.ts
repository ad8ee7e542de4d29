/**
 * Where a page has to stand when it takes the place of another: its first rows meet the header, as open as that is now.
 * Under a collapsed header it keeps the place at which the member left it.
 */
export const alignedOffset = (left: number, own: number, distance: number) =>
  left < distance ? left : Math.max(own, distance);
