import {SCREEN} from '@/constants/AppConstants/SCREEN';

interface Limits {
  maxFontSize: number;
  minFontSize: number;
  viewWidth?: number;
}

/** The font size at which the text fits on one line, if the width of a character is 75 % of its height. */
export function getOptimalFontSize(text: string, {maxFontSize, minFontSize, viewWidth = SCREEN._WIDTH}: Limits) {
  const charactersPerLine = viewWidth / (maxFontSize * 0.75);
  if (text.length <= charactersPerLine) return maxFontSize;
  return Math.max(minFontSize, (maxFontSize * charactersPerLine) / text.length);
}
