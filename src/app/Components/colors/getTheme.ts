/*
 * Assigns the app's colors and fonts to the names of one theme object, which is built when the
 * module loads.
 */
import {FONTS} from '@/constants/AppConstants/FONTS';
import {Colors} from '@/constants/Colors';

/**
 * The weight stays normal because the font family itself brings the weight, such as the semi-bold
 * one for `medium`.
 */
const face = (fontFamily: string) => ({fontFamily, fontWeight: 'normal' as const});
const {_REGULAR, _SEMI_BOLD, _BOLD, _LIGHT} = FONTS.PROXIMA_NOVA;

const theme = {
  colors: {
    placeholder: Colors.GREY._THREE,
    background: Colors.WHITE._ONE,
    text: Colors.BLACK._TWO,
    error: Colors._QUILLNEST_RED,
    accent: Colors.BLUE._THREE,
    primary: Colors.BLUE._THREE,
  },
  fonts: {
    regular: face(_REGULAR),
    medium: face(_SEMI_BOLD),
    bold: face(_BOLD),
    light: face(_LIGHT),
    thin: face(_REGULAR),
  },
};

/** Always returns the same object. */
export const getTheme = () => theme;
