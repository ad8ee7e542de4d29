/*
 * Maps a theme name to a pair of styles, one for the button's container and one for its text. The
 * keys of the table also form the `ButtonTheme` type, so a new entry extends both. The lookup
 * accepts only the table's own keys, so "toString" gets the primary pair and not an inherited
 * function.
 */
import {themeContainerStyles as containers, themeTextStyles as texts} from './themeStyles';

const themes = {
  primary: {container: containers.primaryContainer, text: texts.primaryText},
  'primary alternative': {container: containers.primaryAlternativeContainer, text: texts.primaryAlternativeText},
  'primary destructive': {container: containers.primaryDestructiveContainer, text: texts.primaryDestructiveText},
  secondary: {container: containers.secondaryContainer, text: texts.secondaryText},
  'secondary gray': {container: containers.secondaryContainerGray, text: texts.secondaryText},
  'secondary destructive': {container: containers.secondaryDestructiveContainer, text: texts.secondaryDestructiveText},
  tertiary: {container: containers.tertiaryContainer, text: texts.tertiaryText},
};

export type ButtonTheme = keyof typeof themes;

/** The name can come from data, so an unknown name gets the styles of the primary theme. */
export const getStylesByTheme = (theme?: string) =>
  Object.hasOwn(themes, theme ?? '') ? themes[theme as ButtonTheme] : themes.primary;
