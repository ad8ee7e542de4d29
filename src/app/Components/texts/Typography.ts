/*
 * Builds the shared text styles from a size, a line height and a weight, all in one font family.
 * The number in each name is the font size. A body style and the emphasis style of the same size
 * have equal line heights, so switching between them changes the weight but not the height of a
 * line.
 */
import type {TextStyle} from 'react-native';
import {DesignFonts} from '@/src/app/Components/texts/DesignFonts';

/**
 * The arguments are size, line height and weight, in this order. The first two are both numbers,
 * so the type check won't notice if they are swapped.
 */
const style = (fontSize: number, lineHeight: number, fontWeight: TextStyle['fontWeight']) => ({
  fontFamily: DesignFonts._PROXIMA_NOVA,
  fontSize,
  lineHeight,
  fontWeight,
});

/** Screens add the color and the spacing. */
export const Typography = {
  display32: style(32, 34, 'bold'),
  display24: style(24, 26, 'bold'),
  title20: style(20, 24, '600'),
  title18: style(18, 22, '600'),
  title16: style(16, 19, '600'),
  title14: style(14, 17, '600'),
  subtitle16: style(16, 20, '600'),
  subtitle14: style(14, 18, '600'),
  subtitle12: style(12, 14, '600'),
  body24: style(24, 32, '400'),
  body22: style(22, 30, '400'),
  body20: style(20, 28, '400'),
  body18: style(18, 26, '400'),
  body16: style(16, 22, '400'),
  body14: style(14, 18, '400'),
  emphasis24: style(24, 32, '600'),
  emphasis22: style(22, 30, '600'),
  emphasis20: style(20, 28, '600'),
  emphasis18: style(18, 26, '600'),
  emphasis16: style(16, 22, '600'),
  emphasis14: style(14, 18, '600'),
  emphasis12: style(12, 15, '600'),
  emphasis10: style(10, 13, '600'),
  caption12: style(12, 15, '400'),
  caption10: style(10, 13, '400'),
  buttonBold18: style(18, 24, 'bold'),
  buttonBold16: style(16, 18, 'bold'),
  buttonBold14: style(14, 16, 'bold'),
  buttonSemiBold18: style(18, 24, '600'),
  buttonSemiBold16: style(16, 18, '600'),
  buttonSemiBold14: style(14, 16, '600'),
};
