import type {Ref} from 'react';
import {type StyleProp, StyleSheet, Text, type TextProps, type TextStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {ViewUtils} from '@/core/ViewUtils';
import {unmasked} from '@/src/app/Components/unmasked';

/** Styles that have been seen: as they came first, and compiled from the second time on, which counts in long lists. */
const known = new WeakMap<object, {styles: TextStyle[]; isCompiled?: boolean}>();

function withFont(style: StyleProp<TextStyle>) {
  const held = style && typeof style === 'object' ? known.get(style) : undefined;
  if (held?.isCompiled) return held.styles;
  if (held) {
    const {text} = StyleSheet.create({text: StyleSheet.flatten(held.styles.slice(1))});
    held.styles = [held.styles[0], text];
    held.isCompiled = true;
    return held.styles;
  }
  const styles = [unmasked, kit.text, style] as TextStyle[];
  ViewUtils.applyAndroidFonts(styles);
  if (style && typeof style === 'object') known.set(style, {styles});
  return styles;
}

/** The text of function screens. */
export const PaperText = ({style, ref, ...props}: TextProps & {ref?: Ref<Text>}) => (
  <Text ref={ref} {...props} style={withFont(style)} />
);

const kit = StyleSheet.create({text: {color: Colors.BLACK._TWO}});
