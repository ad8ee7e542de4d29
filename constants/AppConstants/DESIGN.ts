/*
 * Builds shared title and status bar styles from the colours, fonts and screen values. It all
 * happens once at load, so the styles keep the font size that SCREEN.DESIGN held at that moment.
 */
import {IS_IPHONE} from '@/platform/device';
import {Colors} from '../Colors';
import {FONTS} from './FONTS';
import {SCREEN} from './SCREEN';

/**
 * Both titles go through this function, so they differ in colour alone; a change to size or font
 * here reaches the two of them.
 */
const title = (color: string) => ({
  fontSize: SCREEN.DESIGN.TITLE._FONT_SIZE,
  color,
  fontFamily: FONTS.PROXIMA_NOVA._SEMI_BOLD,
});

/**
 * Spread into the status bar styles. Elsewhere than on iPhone the object is empty, so the
 * drawBehind key is absent there rather than set to false.
 */
const drawBehind = IS_IPHONE ? {drawBehind: false} : {};

/**
 * The bar's name and its style are opposites: _LIGHT uses style 'dark' and _DARK uses 'light',
 * because the style describes the bar's content, which has to contrast with the background.
 */
export const DESIGN = {
  _TITLE: title(Colors.BLACK._TWO),
  _WHITE_TITLE: title(Colors.WHITE._ONE),
  STATUS_BAR: {
    _LIGHT: {style: 'dark', visible: true, ...drawBehind, backgroundColor: Colors.ANDROID.GREY._ONE},
    _DARK: {style: 'light', ...drawBehind, backgroundColor: Colors.BLACK._ONE},
  },
} as const;
