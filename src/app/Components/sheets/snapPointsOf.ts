import {CONTENT, type SnapPoint} from '@/platform/bottomSheet/types';

interface SheetHeights {
  height?: number;
  initialHeight?: number;
  fullScreenAllowed?: boolean;
}

/** Without a `height`, and 0 is none, the content gives the highest place. */
export const snapPointsOf = ({height, initialHeight, fullScreenAllowed}: SheetHeights): SnapPoint[] => [
  ...(initialHeight ? [initialHeight] : []),
  height || CONTENT,
  ...(fullScreenAllowed ? ['100%'] : []),
];
