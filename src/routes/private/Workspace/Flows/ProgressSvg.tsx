/*
 * Draws progress as two circles of the same size on top of each other: a full ring and, above it,
 * a dashed line whose visible part grows with the percentage.
 */
import type {StyleProp, ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {SvgImage} from '@/platform/svg';
import type {Shape} from '@/platform/svg/types';

interface ProgressSvgProps {
  size: number;
  strokeWidth: number;
  /**
   * Expected between 0 and 100, as the dash offset is computed from what is missing to 100.
   */
  progressPercent: number;
  bgColor?: string;
  pgColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** A round progress indicator, which fills clockwise from the top. */
export function ProgressSvg({
  size,
  strokeWidth,
  progressPercent,
  bgColor = Colors.WHITE._ONE,
  pgColor = Colors.BLUE._ONE,
  style,
}: ProgressSvgProps) {
  const centre = `${size / 2}`;
  // A stroke is centred on its circle, so half of it lies outside. Size 24 and stroke 4 give a
  // radius of 10, and the outer edge is at 12, just inside the box.
  const radius = (size - strokeWidth) / 2;
  const circumference = 2 * Math.PI * radius;
  const circle = {cx: centre, cy: centre, r: `${radius}`, strokeWidth: `${strokeWidth}`};
  const ring: Shape = ['circle', {...circle, stroke: bgColor}];
  // The dash is as long as the whole circle, and the offset hides the rest. With a circumference
  // of 62.8, 25 % gives an offset of 47.1 and leaves 15.7 visible. SVG circles start at the right,
  // hence the rotation by -90 degrees.
  const progress: Shape = [
    'circle',
    {
      ...circle,
      stroke: pgColor,
      strokeLinecap: 'round',
      strokeDasharray: `${circumference} ${circumference}`,
      strokeDashoffset: `${(circumference * (100 - progressPercent)) / 100}`,
      transform: `rotate(-90 ${centre} ${centre})`,
    },
  ];
  // At 0 %, the round ends of the line would still be visible as a dot.
  const parts = progressPercent ? [ring, progress] : [ring];
  return (
    <SvgImage source={['svg', {viewBox: `0 0 ${size} ${size}`, fill: 'none'}, parts]} width={size} style={style} />
  );
}
