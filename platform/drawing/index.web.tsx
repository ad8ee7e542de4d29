import {useId} from 'react';
import {StyleSheet, unstable_createElement} from 'react-native';
import type {DrawingComponent, Shape} from './types';

const OWNER = '@';
const markups = new WeakMap<Shape[], string>();

const attribute = ([name, value]: [string, string | number]) =>
  ` ${name.replace(/[A-Z]/g, letter => `-${letter.toLowerCase()}`)}="${value}"`;

/** Ids count for the whole page. Shared with the same drawing on a covered screen, they would clip all away. */
function markupOf([tag, {id, clipPath, ...others}, children = []]: Shape): string {
  const own = {...(id && {id: id + OWNER}), ...(clipPath && {clipPath: clipPath.replace(')', `${OWNER})`)})};
  const attributes = Object.entries({...others, ...own}).map(attribute);
  return `<${tag}${attributes.join('')}>${children.map(markupOf).join('')}</${tag}>`;
}

/** As elements of React's, the strokes of the icons would outnumber everything else on a screen. */
function markup(shapes: Shape[], owner: string) {
  const known = markups.get(shapes) ?? shapes.map(markupOf).join('');
  markups.set(shapes, known);
  return known.replaceAll(OWNER, owner);
}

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
    dangerouslySetInnerHTML: {__html: markup(children, owner)},
  });
};

const styles = StyleSheet.create({drawing: {flexShrink: 0}});
