import {useId, useMemo} from 'react';
import {StyleSheet, unstable_createElement} from 'react-native';
import {markupOf, OWNER} from './markup';
import type {DrawingComponent, Shape} from './types';

const NONE: Shape[] = [];
const markups = new WeakMap<Shape[], string>();

/** As elements of React's, the strokes of the icons would outnumber everything else on a screen. */
function markup(shapes: Shape[], owner: string) {
  const known = markups.get(shapes) ?? shapes.map(markupOf).join('');
  markups.set(shapes, known);
  return known.replaceAll(OWNER, owner);
}

export const Drawing: DrawingComponent = ({
  source: [tag, attributes, children = NONE],
  width,
  height = width,
  color,
  style,
  accessibilityLabel,
  testID,
}) => {
  const owner = useId();
  // A new object would have the strokes drawn anew, and a click that began on them would get lost.
  const html = useMemo(() => ({__html: markup(children, owner)}), [children, owner]);
  return unstable_createElement(tag, {
    ...attributes,
    style: [styles.drawing, {width, height, color}, style],
    role: accessibilityLabel ? 'img' : undefined,
    'aria-label': accessibilityLabel,
    'aria-hidden': !accessibilityLabel,
    testID,
    dangerouslySetInnerHTML: html,
  });
};

const styles = StyleSheet.create({drawing: {flexShrink: 0}});
