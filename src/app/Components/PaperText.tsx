import type {Ref} from 'react';
import {StyleSheet, Text, type TextProps} from 'react-native';
import {Colors} from '@/constants/Colors';
import {ViewUtils} from '@/core/ViewUtils';
import {unmasked} from '@/src/app/Components/unmasked';

/** The text of function screens. */
export function PaperText({style, ref, ...props}: TextProps & {ref?: Ref<Text>}) {
  const styles = [unmasked, kit.text, style];
  ViewUtils.applyAndroidFonts(styles);
  return <Text ref={ref} {...props} style={styles} />;
}

const kit = StyleSheet.create({text: {color: Colors.BLACK._TWO}});
