/*
 * Renders nested shapes with `react-native-svg`. `SvgImage` turns the outermost shape into `Svg`,
 * and `draw` calls itself for the children at each level.
 */
import {createElement, type ElementType, type ReactNode} from 'react';
import {Circle, ClipPath, Ellipse, G, Path, Rect, Svg} from 'react-native-svg';
import type {Shape, SvgComponent} from './types';

/**
 * A tag that is missing here yields `undefined` as the component, and React throws an error when
 * it renders that.
 */
const components: Record<string, ElementType> = {
  circle: Circle,
  clipPath: ClipPath,
  ellipse: Ellipse,
  g: G,
  path: Path,
  rect: Rect,
};

const draw = ([tag, attributes, children = []]: Shape): ReactNode =>
  createElement(components[tag], attributes, ...children.map(draw));

export const SvgImage: SvgComponent = ({
  source: [, attributes, children = []],
  width,
  height = width,
  style,
  accessibilityLabel,
  ...props
}) => (
  <Svg
    {...attributes}
    {...props}
    style={[style]}
    width={width}
    height={height}
    accessible={!!accessibilityLabel}
    accessibilityRole="image"
    accessibilityLabel={accessibilityLabel}
    importantForAccessibility={accessibilityLabel ? 'yes' : 'no-hide-descendants'}
  >
    {children.map(draw)}
  </Svg>
);
