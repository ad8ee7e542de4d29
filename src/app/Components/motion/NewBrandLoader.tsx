/*
 * Draws an endless loading animation from a single SVG. Its parts are split into separate shapes
 * on the same canvas, so they still fit together when stacked. The ground stands still, while the
 * other three layers lie above it and move with the same loop time.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {AnimatedView} from '@/platform/animation';
import type {Easing} from '@/platform/animation/types';
import {SvgImage} from '@/platform/svg';
import type {Shape} from '@/platform/svg/types';
import loader from '@/src/assets/illustrations/loader.svg';
import {LOOP_MS} from './brandLoaderMotion';

interface NewBrandLoaderProps {
  /** Scales the animation. It always takes up 120 by 120 points. */
  scale?: number;
  /** Makes the disc white, for a yellow background. */
  isOnYellow?: boolean;
  style?: StyleProp<ViewStyle>;
}

const SIZE = 120;
const STEADY: Easing = [0, 0, 1, 1];

const [tag, canvas, parts = []] = loader;
/**
 * Depends on the order of the parts in the SVG file. If it changes, the wrong parts move.
 */
const [ground, leaf, disc, nest] = parts.map((part): Shape => [tag, canvas, [part]]);
const [circle, look] = parts[2];
/**
 * Copies the look of the disc and replaces only its fill, so the imported drawing stays unchanged.
 */
const whiteDisc: Shape = [tag, canvas, [[circle, {...look, fill: '#FFFFFF'}]]];
/**
 * Layers without `onYellow` look the same on each background.
 */
const moving = [
  {animation: 'nestLoaderLeaf', source: leaf},
  {animation: 'nestLoaderDisc', source: disc, onYellow: whiteDisc},
  {animation: 'nestLoaderNest', source: nest},
];

export const NewBrandLoader = ({scale, isOnYellow, style}: NewBrandLoaderProps) => (
  <View
    accessibilityRole="progressbar"
    accessibilityLabel="Loading"
    style={[styles.box, {transform: [{scale: scale || 1}]}, style]}
  >
    <SvgImage source={ground} width={SIZE} />
    {moving.map(({animation, source, onYellow = source}) => (
      <AnimatedView
        key={animation}
        animation={animation}
        duration={LOOP_MS}
        easing={STEADY}
        iterationCount="infinite"
        style={[StyleSheet.absoluteFill, styles.part]}
      >
        <SvgImage source={isOnYellow ? onYellow : source} width={SIZE} />
      </AnimatedView>
    ))}
  </View>
);

/**
 * The layers transform around a point 78 % down the box, which is 93.6 of 120 points, and not
 * around its center.
 */
const styles = StyleSheet.create({
  box: {width: SIZE, height: SIZE},
  part: {transformOrigin: '50% 78%'},
});
