import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {SvgImage} from '@/platform/svg';
import type {Shape} from '@/platform/svg/types';
import {Spinner} from '@/src/app/Components/motion/Spinner';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface ProgressCircleProps {
  /** From 0 to 1. */
  progress: number;
  /** Shows a spinner instead of the progress. */
  indeterminate?: boolean;
  size?: number;
  borderWidth?: number;
  color: string;
  showsText?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function ProgressCircle({
  progress,
  indeterminate,
  size = 65,
  borderWidth = 2,
  color,
  showsText,
  style,
}: ProgressCircleProps) {
  if (indeterminate) {
    return (
      <View style={style}>
        <Spinner size={size} color={color} />
      </View>
    );
  }
  const percent = Math.round(progress * 100);
  return (
    <View
      accessibilityRole="progressbar"
      accessibilityLabel="Progress"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      style={[styles.circle, {width: size, height: size}, style]}
    >
      <SvgImage source={arc(progress, size, borderWidth)} width={size} color={color} style={StyleSheet.absoluteFill} />
      {showsText ? <PaperText style={[Typography.caption12, {color}]}>{percent}%</PaperText> : null}
    </View>
  );
}

/** A pale circle, and above it the finished part, which starts at the top. */
function arc(progress: number, size: number, width: number): Shape {
  const radius = size / 2 - width;
  const length = 2 * Math.PI * radius;
  const ring = {cx: `${size / 2}`, cy: `${size / 2}`, r: `${radius}`, strokeWidth: `${width}`};
  return [
    'svg',
    {viewBox: `0 0 ${size} ${size}`, fill: 'none', stroke: 'currentColor'},
    [
      ['circle', {...ring, strokeOpacity: '.2'}],
      [
        'circle',
        {
          ...ring,
          strokeWidth: `${width * 1.5}`,
          strokeDasharray: `${length * progress} ${length}`,
          transform: `rotate(-90 ${size / 2} ${size / 2})`,
        },
      ],
    ],
  ];
}

const styles = StyleSheet.create({circle: {alignItems: 'center', justifyContent: 'center'}});
