import {DefaultTheme} from 'react-native-paper';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {Colors} from '@/constants/Colors';

const face = (fontFamily: string) => ({fontFamily, fontWeight: 'normal' as const});
const {_REGULAR, _SEMI_BOLD, _BOLD, _LIGHT} = FONTS.PROXIMA_NOVA;

/** The kit's own text sizes, in our typeface. */
const sizes = Object.fromEntries(
  Object.entries(DefaultTheme.fonts).map(([name, font]) => [name, {...font, ...face(_REGULAR), letterSpacing: 0}]),
) as typeof DefaultTheme.fonts;

const theme = {
  ...DefaultTheme,
  colors: {
    ...DefaultTheme.colors,
    placeholder: Colors.GREY._THREE,
    background: Colors.WHITE._ONE,
    text: Colors.BLACK._TWO,
    error: Colors._QUILLNEST_RED,
    accent: Colors.BLUE._THREE,
    primary: Colors.BLUE._THREE,
    // Names under which the kit's newer components look for the colours above.
    outline: Colors.GREY._THREE,
    surface: Colors.WHITE._ONE,
    onSurface: Colors.BLACK._TWO,
    onSurfaceVariant: Colors.GREY._TWO,
    onSurfaceDisabled: 'rgba(82, 86, 96, 0.6)',
    surfaceDisabled: 'rgba(134, 138, 152, 0.6)',
  },
  fonts: {
    ...sizes,
    regular: face(_REGULAR),
    medium: face(_SEMI_BOLD),
    bold: face(_BOLD),
    light: face(_LIGHT),
    thin: face(_REGULAR),
  },
};

/** The look of the material kit's components: one record for the life of the app. */
export const getTheme = () => theme;
