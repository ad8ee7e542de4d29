import {CONTENT, type SnapPoint} from '@/platform/bottomSheet/types';

interface SheetHeights {
  height?: number;
  initialHeight?: number;
  fullScreenAllowed?: boolean;
}

/** If `height` is missing or 0, the sheet is as high as its content. */
export const snapPointsOf = ({height, initialHeight, fullScreenAllowed}: SheetHeights): SnapPoint[] => [
  ...(initialHeight ? [initialHeight] : []),
  height || CONTENT,
  ...(fullScreenAllowed ? ['100%'] : []),
];
