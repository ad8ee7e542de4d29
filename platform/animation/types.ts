import type {ComponentType} from 'react';
import type {TextProps, ViewProps} from 'react-native';

/** Where a view stands beside its own place; `rotate` in degrees. */
export interface Frame {
  opacity?: number;
  translateX?: number;
  translateY?: number;
  scale?: number;
  rotate?: number;
}

/** Without `from` a view starts from where it is. Frames in between are keyed by their share of the time, such as 0.5. */
export interface Animation {
  from?: Frame;
  to: Frame;
  [share: number]: Frame;
}

/** Control points of a cubic curve. */
export type Easing = [x1: number, y1: number, x2: number, y2: number];

export interface AnimationProps {
  /** A name of `animations`; the view moves whenever it changes. */
  animation?: string;
  /** Milliseconds. */
  duration?: number;
  /** Milliseconds in which the view waits in the animation's first frame. */
  delay?: number;
  easing?: Easing;
  iterationCount?: number | 'infinite';
  /** Every second run goes backwards. */
  isAlternating?: boolean;
  /** `afterAnimations` does not wait for it. */
  isDecoration?: boolean;
}

export type AnimatedView = ComponentType<ViewProps & AnimationProps>;
export type AnimatedText = ComponentType<TextProps & AnimationProps>;

/** Glides to a new place. */
export type GlidingView = ComponentType<ViewProps & {translateX?: number; translateY?: number}>;

/** Opens down to its content, at most `maxHeight`, and closes to nothing. */
export type CollapsibleView = ComponentType<ViewProps & {isOpen: boolean; maxHeight: number}>;
