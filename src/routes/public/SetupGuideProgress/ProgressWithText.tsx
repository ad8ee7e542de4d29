import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native';
import {Drawing} from '@/platform/drawing';
import type {Shape} from '@/platform/drawing/types';
import {PaperText} from '@/src/app/Components/PaperText';

interface ProgressWithTextProps {
  /** From 0 to 1. */
  progress: number;
  color: string;
  unfilledColor: string;
  isNumberFirst?: boolean;
  numberStyle?: StyleProp<TextStyle>;
}

const SIZE = 26;
const STROKE = 6;
const CENTRE = SIZE / 2;
const RADIUS = (SIZE - STROKE) / 2;
const LENGTH = 2 * Math.PI * RADIUS;

export const ProgressWithText = ({
  progress,
  color,
  unfilledColor,
  isNumberFirst,
  numberStyle,
}: ProgressWithTextProps) => (
  <View style={[styles.row, isNumberFirst && styles.numberFirst]}>
    <Drawing source={ring(progress, color, unfilledColor)} width={SIZE} />
    <PaperText style={[styles.number, numberStyle]}>{Math.round(progress * 100)}%</PaperText>
  </View>
);

/** The share that is done begins at the top. Round ends would close a ring that is nearly full. */
function ring(progress: number, color: string, unfilledColor: string): Shape {
  const circle = {cx: `${CENTRE}`, cy: `${CENTRE}`, r: `${RADIUS}`, strokeWidth: `${STROKE}`};
  const done = {
    stroke: color,
    strokeLinecap: progress > 0.94 ? 'butt' : 'round',
    strokeDasharray: `${LENGTH * progress} ${LENGTH}`,
    transform: `rotate(-90 ${CENTRE} ${CENTRE})`,
  };
  return [
    'svg',
    {viewBox: `0 0 ${SIZE} ${SIZE}`, fill: 'none'},
    [
      ['circle', {...circle, stroke: unfilledColor}],
      ['circle', {...circle, ...done}],
    ],
  ];
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4},
  numberFirst: {flexDirection: 'row-reverse', marginRight: 4},
  number: {fontSize: 14, lineHeight: 18, fontWeight: 'bold', textAlign: 'center'},
});
