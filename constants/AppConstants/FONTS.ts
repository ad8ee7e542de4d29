/**
 * Maps font families and weights to font names. _PROXIMA_NOVA is the family's name, while
 * PROXIMA_NOVA without the underscore holds one name per weight. The icon font repeats a single
 * name under three weights, so choosing by weight works there too.
 */
export const FONTS = {
  _PROXIMA_NOVA: 'proxima nova',
  PROXIMA_NOVA: {
    _REGULAR: 'ProximaNova-Regular',
    _SEMI_BOLD: 'ProximaNova-Semibold',
    _BOLD: 'ProximaNova-Bold',
    _LIGHT: 'ProximaNova-Light',
  },
  _ICON_BASIC: 'iconbasic',
  ICON_BASIC: {_REGULAR: 'iconbasic', _SEMI_BOLD: 'iconbasic', _BOLD: 'iconbasic'},
  _ALLURA: 'Allura',
} as const;
