/*
 * Draws progress as an SVG ring made of two equal circles: a complete one in unfilledColor and,
 * over it, one with a single dash as long as the finished share.
 */
import {SvgImage} from '@/platform/svg';
import type {Shape} from '@/platform/svg/types';

interface ProgressRingProps {
  /** From 0 to 1. */
  progress: number;
  size: number;
  stroke: number;
  color: string;
  unfilledColor: string;
}

export const ProgressRing = (props: ProgressRingProps) => <SvgImage source={ring(props)} width={props.size} />;

/** If the ring is almost complete, its line has flat ends, because round ones would close the gap. */
function ring({progress, size, stroke, color, unfilledColor}: ProgressRingProps): Shape {
  const centre = size / 2;
  // Half of a stroke lies outside its path. Size 26 and stroke 6 give a radius of 10, so the outer
  // edge reaches exactly 13.
  const radius = (size - stroke) / 2;
  const length = 2 * Math.PI * radius;
  const circle = {cx: `${centre}`, cy: `${centre}`, r: `${radius}`, strokeWidth: `${stroke}`};
  // At radius 10 the length is about 62.8, so a progress of 0.25 draws a dash of 15.7. The
  // rotation moves its start from three o'clock to the top.
  const done = {
    stroke: color,
    strokeLinecap: progress > 0.94 ? 'butt' : 'round',
    strokeDasharray: `${length * progress} ${length}`,
    transform: `rotate(-90 ${centre} ${centre})`,
  };
  return [
    'svg',
    {viewBox: `0 0 ${size} ${size}`, fill: 'none'},
    [
      ['circle', {...circle, stroke: unfilledColor}],
      ['circle', {...circle, ...done}],
    ],
  ];
}
