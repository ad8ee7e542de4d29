import {createElement, Fragment, type ReactNode, useId} from 'react';
import {StyleSheet, unstable_createElement} from 'react-native';
import type {DrawingComponent, Shape} from './types';

/** Ids count for the whole page. Shared with the same drawing on a covered screen, they would clip all away. */
function withOwnIds(attributes: Shape[1], owner: string) {
  const {id, clipPath} = attributes;
  if (id) return {...attributes, id: id + owner};
  return clipPath ? {...attributes, clipPath: clipPath.replace(')', `${owner})`)} : attributes;
}

const draw = ([tag, attributes, children = []]: Shape, owner: string): ReactNode =>
  createElement(tag, withOwnIds(attributes, owner), ...children.map(child => draw(child, owner)));

export const Drawing: DrawingComponent = ({
  source: [tag, attributes, children = []],
  width,
  height = width,
  color,
  style,
  accessibilityLabel,
  testID,
}) => {
  const owner = useId();
  return unstable_createElement(tag, {
    ...attributes,
    style: [styles.drawing, {width, height, color}, style],
    role: accessibilityLabel ? 'img' : undefined,
    'aria-label': accessibilityLabel,
    'aria-hidden': !accessibilityLabel,
    testID,
    children: createElement(Fragment, null, ...children.map(child => draw(child, owner))),
  });
};

const styles = StyleSheet.create({drawing: {flexShrink: 0}});
