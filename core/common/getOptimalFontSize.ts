import {SCREEN} from '@/constants/AppConstants/SCREEN';

interface Limits {
  maxFontSize: number;
  minFontSize: number;
  viewWidth?: number;
}

/** The size at which the text fits on one line, when a character is three quarters as wide as it is high. */
export function getOptimalFontSize(text: string, {maxFontSize, minFontSize, viewWidth = SCREEN._WIDTH}: Limits) {
  const charactersPerLine = viewWidth / (maxFontSize * 0.75);
  if (text.length <= charactersPerLine) return maxFontSize;
  return Math.max(minFontSize, (maxFontSize * charactersPerLine) / text.length);
}
