import {createElement, Fragment, type ReactNode} from 'react';
import {StyleSheet, unstable_createElement} from 'react-native';
import type {DrawingComponent, Shape} from './types';

const draw = ([tag, attributes, children = []]: Shape): ReactNode =>
  createElement(tag, attributes, ...children.map(draw));

export const Drawing: DrawingComponent = ({
  source: [tag, attributes, children = []],
  width,
  height = width,
  color,
  style,
  accessibilityLabel,
  testID,
}) =>
  unstable_createElement(tag, {
    ...attributes,
    style: [styles.drawing, {width, height, color}, style],
    role: accessibilityLabel ? 'img' : undefined,
    'aria-label': accessibilityLabel,
    'aria-hidden': !accessibilityLabel,
    testID,
    children: createElement(Fragment, null, ...children.map(draw)),
  });

const styles = StyleSheet.create({drawing: {flexShrink: 0}});
