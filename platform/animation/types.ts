import type {ComponentType} from 'react';
import type {TextProps, ViewProps} from 'react-native';

/** How a view is drawn relative to its place in the layout; `rotate` in degrees. */
export interface Frame {
  opacity?: number;
  translateX?: number;
  translateY?: number;
  scale?: number;
  rotate?: number;
}

/**
 * Without `from`, the animation starts from the view's current look. Other frames have their share of the duration as
 * key, such as 0.5.
 */
export interface Animation {
  from?: Frame;
  to: Frame;
  [share: number]: Frame;
}

/** Control points of a cubic curve. */
export type Easing = [x1: number, y1: number, x2: number, y2: number];

export interface AnimationProps {
  /** A key of `animations`. The animation plays whenever this name changes. */
  animation?: string;
  /** Milliseconds. */
  duration?: number;
  /** Milliseconds before the animation starts. Until then, the view shows the first frame. */
  delay?: number;
  easing?: Easing;
  iterationCount?: number | 'infinite';
  isAlternating?: boolean;
  /** `afterAnimations` does not wait for it. */
  isDecoration?: boolean;
}

export type AnimatedView = ComponentType<ViewProps & AnimationProps>;
export type AnimatedText = ComponentType<TextProps & AnimationProps>;

export type GlidingView = ComponentType<ViewProps & {translateX?: number; translateY?: number}>;

export type CollapsibleView = ComponentType<ViewProps & {isOpen: boolean; maxHeight: number}>;
