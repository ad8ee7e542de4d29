import type {Ref} from 'react';
import {type StyleProp, StyleSheet, Text, type TextProps, type TextStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {ViewUtils} from '@/core/ViewUtils';
import {unmasked} from '@/src/app/Components/texts/unmasked';

/** Caches the final styles for each style object that is used again. This makes long lists faster. */
const known = new WeakMap<object, TextStyle[]>();

function withFont(style: StyleProp<TextStyle>) {
  const held = style && typeof style === 'object' ? known.get(style) : undefined;
  if (held) return held;
  const styles = [unmasked, base.text, style] as TextStyle[];
  ViewUtils.applyAndroidFonts(styles);
  if (style && typeof style === 'object') known.set(style, styles);
  return styles;
}

/** The text of function components. */
export const PaperText = ({style, ref, ...props}: TextProps & {ref?: Ref<Text>}) => (
  <Text ref={ref} {...props} style={withFont(style)} />
);

const base = StyleSheet.create({text: {color: Colors.BLACK._TWO}});
