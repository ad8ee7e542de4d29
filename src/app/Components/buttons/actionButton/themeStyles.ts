/*
 * Builds the container and text styles of the button themes from the design palette. Small helpers
 * hold what themes of one kind share, so these differ mainly in color.
 */
import {StyleSheet} from 'react-native';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {DesignColors} from '@/src/app/Components/colors/DesignColors';

const {_QUILLNEST, _QUILLNEST_RED, BLUE, WHITE} = DesignColors;
const filled = (backgroundColor: string) => ({borderRadius: 6, backgroundColor});
/**
 * Sets no border color. A theme that needs a certain one adds it after the spread, as the
 * destructive one does.
 */
const outlined = {borderRadius: 6, borderWidth: 1};
const label = (color: string) => ({fontFamily: FONTS.PROXIMA_NOVA._SEMI_BOLD, color});

export const themeContainerStyles = StyleSheet.create({
  primaryContainer: filled(_QUILLNEST),
  primaryAlternativeContainer: filled(BLUE._THREE),
  primaryDestructiveContainer: filled(_QUILLNEST_RED),
  secondaryContainer: {...outlined, backgroundColor: WHITE._ONE},
  secondaryContainerGray: {...outlined, backgroundColor: WHITE._THREE},
  secondaryDestructiveContainer: {...outlined, borderColor: _QUILLNEST_RED},
  tertiaryContainer: {backgroundColor: 'transparent'},
});

/**
 * The gray secondary theme has no entry here, because `getStylesByTheme` pairs its container with
 * `secondaryText`.
 */
export const themeTextStyles = StyleSheet.create({
  primaryText: label(WHITE._ONE),
  primaryAlternativeText: label(WHITE._ONE),
  primaryDestructiveText: label(WHITE._ONE),
  secondaryText: label(_QUILLNEST),
  secondaryDestructiveText: label(_QUILLNEST_RED),
  tertiaryText: label(_QUILLNEST),
});
