/** Used where no option sets a size or a color. */
export const TOP_BAR_HEIGHT = 56;
export const TAB_BAR_HEIGHT = 56;
export const ICON_SIZE = 24;

export const PAGE = '#F6F7F8';
export const BAR = '#FFFFFF';
export const AT_REST = '#525660';
export const CAN_BE_TAPPED = '#5E30E3';
export const LINE = '#EEEFF1';
