/*
 * Measures the window once at load, classifies the device from its size and keeps the results in
 * one shared object. The bar heights start as estimates or blanks and are replaced in place by
 * setScreenMeasurements, so read them from SCREEN when needed; a copy taken earlier keeps the old
 * number. Constants computed from SCREEN at load aren't recalculated either.
 */
import {IS_IPHONE, isPadOrTv, windowSize} from '@/platform/device';

/**
 * Taken a single time, so later changes of the window's size don't reach _WIDTH or _HEIGHT.
 */
const {width, height} = windowSize();

/**
 * Recognises the tall iPhones by size in points. The first three sizes may match either side, the
 * others are tied to height or width. A 390 by 844 window matches through 844, which gives a
 * navigation bar of 84 instead of 64.
 */
const isIphoneX =
  IS_IPHONE &&
  !isPadOrTv &&
  ([812, 844, 896].some(side => side === width || side === height) ||
    height === 852 ||
    width === 393 ||
    height === 932 ||
    width === 430);

/** Measured when this module loads. `setScreenMeasurements` sets the heights of the bars once they are known. */
export const SCREEN = {
  _WIDTH: width,
  _HEIGHT: height,
  _IS_IPHONE_X: isIphoneX,
  _IS_IPHONE_5: [568, 1136, 667].includes(height),
  _IS_IPHONE_P: [736, 896].includes(height),
  _NAV_BAR_HEIGHT: isIphoneX ? 84 : 64,
  _STATUS_BAR_HEIGHT: undefined as number | undefined,
  _BOTTOM_TABS_HEIGHT: 0,
  DESIGN: {TITLE: {_FONT_SIZE: IS_IPHONE ? 18 : 20}},
};

/**
 * All three heights are required, so a caller can't update one bar and leave the others at their
 * starting values.
 */
export type ScreenMeasurements = {topBarHeight: number; statusBarHeight: number; bottomTabsHeight: number};

/**
 * Changes the shared object rather than returning a new one, so each module that reads SCREEN sees
 * the measured heights from then on. Nothing is notified, so views already drawn keep their layout
 * until they render again.
 */
export function setScreenMeasurements({topBarHeight, statusBarHeight, bottomTabsHeight}: ScreenMeasurements) {
  SCREEN._NAV_BAR_HEIGHT = topBarHeight;
  // Undefined until this line has run, so earlier readers need a fallback.
  SCREEN._STATUS_BAR_HEIGHT = statusBarHeight;
  SCREEN._BOTTOM_TABS_HEIGHT = bottomTabsHeight;
}
