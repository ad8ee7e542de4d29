import {useCallback, useId} from 'react';
import {StyleSheet, unstable_createElement} from 'react-native';
import {markupOf, OWNER} from './markup';
import type {Shape, SvgComponent} from './types';

const NONE: Shape[] = [];
/** The browser copies strokes much faster than it reads them. Those with ids differ from place to place, and stay text. */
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

/** As elements of React's, the strokes of the icons would outnumber everything else on a screen. */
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
  // Another function would have the strokes drawn anew, and a click that began on them would get lost.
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
