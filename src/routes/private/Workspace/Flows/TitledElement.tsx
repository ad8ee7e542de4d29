/*
 * Puts a small grey caption above whatever children it is given.
 */
import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface TitledElementProps {
  title: string;
  /**
   * Applies to the outer view around caption and children, which lets a caller set how the whole
   * column shrinks or is spaced.
   */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export const TitledElement = ({title, style, children}: TitledElementProps) => (
  <View style={style}>
    <PaperText style={[Typography.caption12, styles.title]}>{title}</PaperText>
    {children}
  </View>
);

const styles = StyleSheet.create({title: {marginBottom: 4, color: Colors.GREY._TWO}});
