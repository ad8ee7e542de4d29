import {useCallback, useId} from 'react';
import {StyleSheet, unstable_createElement} from 'react-native';
import {markupOf, OWNER} from './markup';
import type {Shape, SvgComponent} from './types';

const NONE: Shape[] = [];
/**
 * The shapes of each image as DOM elements, because browsers copy elements much faster than they parse them. Shapes
 * with ids stay text, because their ids are different in each place.
 */
const known = new WeakMap<Shape[], Element | string>();

function read(markup: string) {
  const drawing = document.createElementNS('http://www.w3.org/2000/svg', 'svg');
  drawing.innerHTML = markup;
  return drawing;
}

function prepare(shapes: Shape[]) {
  const markup = shapes.map(markupOf).join('');
  return markup.includes(OWNER) ? markup : read(markup);
}

function strokesOf(shapes: Shape[], owner: string) {
  const held = known.get(shapes) ?? prepare(shapes);
  known.set(shapes, held);
  return (typeof held === 'string' ? read(held.replaceAll(OWNER, owner)) : held.cloneNode(true)).childNodes;
}

/** The shapes are added without React. Otherwise the icons would need more React elements than the rest of a screen. */
export const SvgImage: SvgComponent = ({
  source: [tag, attributes, children = NONE],
  width,
  height = width,
  color,
  style,
  accessibilityLabel,
  testID,
}) => {
  const owner = useId();
  // Memoized, because React would call a new function and replace the shapes. A click that has begun on one of them
  // would get lost.
  const draw = useCallback(
    (element: Element | null) => element?.replaceChildren(...strokesOf(children, owner)),
    [children, owner],
  );
  return unstable_createElement(tag, {
    ...attributes,
    ref: draw,
    style: [styles.drawing, {width, height, color}, style],
    role: accessibilityLabel ? 'img' : undefined,
    'aria-label': accessibilityLabel,
    'aria-hidden': !accessibilityLabel,
    testID,
  });
};

const styles = StyleSheet.create({drawing: {flexShrink: 0}});
