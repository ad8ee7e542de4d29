/*
 * Draws a heading through `PaperText` and marks it as a header for screen readers. The caller's
 * style comes last, so it wins over the size and the spacing here: `PagesHeader` sets the bottom
 * margin of 16 to 0 this way.
 */
import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, type TextStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface HeaderProps {
  isBigHeader?: boolean;
  numberOfLines?: number;
  style?: StyleProp<TextStyle>;
  children?: ReactNode;
}

/** The title of sheets and of screens that look like one. */
export const Header = ({isBigHeader, numberOfLines, style, children}: HeaderProps) => (
  <PaperText
    accessibilityRole="header"
    numberOfLines={numberOfLines}
    style={[isBigHeader ? Typography.display32 : Typography.display24, styles.title, style]}
  >
    {children}
  </PaperText>
);

const styles = StyleSheet.create({title: {color: Colors.BLACK._TWO, textAlign: 'left', marginBottom: 16}});
