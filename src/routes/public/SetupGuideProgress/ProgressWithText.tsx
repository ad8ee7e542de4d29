/*
 * Puts a small progress ring next to the same progress as a whole percentage, so 0.456 reads 46%.
 */
import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {ProgressRing} from './ProgressRing';

interface ProgressWithTextProps {
  /** From 0 to 1. */
  progress: number;
  color: string;
  unfilledColor: string;
  isNumberFirst?: boolean;
  numberStyle?: StyleProp<TextStyle>;
}

/**
 * The ring comes first in the markup either way, and isNumberFirst only reverses the row.
 * numberStyle is applied last and can therefore override the size and weight of the number.
 */
export const ProgressWithText = ({
  progress,
  color,
  unfilledColor,
  isNumberFirst,
  numberStyle,
}: ProgressWithTextProps) => (
  <View style={[styles.row, isNumberFirst && styles.numberFirst]}>
    <ProgressRing size={26} stroke={6} {...{progress, color, unfilledColor}} />
    <PaperText style={[styles.number, numberStyle]}>{Math.round(progress * 100)}%</PaperText>
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4},
  numberFirst: {flexDirection: 'row-reverse', marginRight: 4},
  number: {fontSize: 14, lineHeight: 18, fontWeight: 'bold', textAlign: 'center'},
});
