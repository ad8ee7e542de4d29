/**
 * Defines brand colors as CSS color texts, grouped by hue. The translucent ALPINE entries repeat
 * its solid color in decimal (#11768D is 17, 118, 141) with the opacity from their names, so a new
 * shade has to be entered in all four.
 */
export const NewBrandColors = {
  _OFF_BLACK: {
    _ONE: '#131416',
  },
  ALPINE: {
    _ONE: '#11768D',
    _ONE_OPACITY_04: 'rgba(17, 118 ,141, 0.04)',
    _ONE_OPACITY_20: 'rgba(17, 118, 141, 0.20)',
    _ONE_OPACITY_10: 'rgba(17, 118, 141, 0.10)',
  },
  MERINO: {
    _ONE: '#F4EAE0',
  },
  YELLOW: {
    _ONE: '#FFD552',
  },
} as const;
