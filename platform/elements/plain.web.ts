import {createElement, type ReactNode} from 'react';
import {StyleSheet, type TextStyle} from 'react-native';
import AccessibilityUtil from 'react-native-web/dist/modules/AccessibilityUtil';
import createDOMProps from 'react-native-web/dist/modules/createDOMProps';
import * as names from 'react-native-web/dist/modules/forwardedProps';

const PASSED_ON: Record<string, true> = {
  ...names.defaultProps,
  ...names.accessibilityProps,
  ...names.clickProps,
  ...names.focusProps,
  ...names.keyboardProps,
  ...names.mouseProps,
  ...names.touchProps,
  ...names.styleProps,
  onWheel: true,
  pointerEvents: true,
};

/** Props that only the original components support: for touches, the layout, links and the writing direction. */
const IS_SPECIAL = /ShouldSetResponder|^on(Responder|Layout|Press|Scroll)|^(href|hrefAttrs|lang|dir)$/;

const special = new Map<string, boolean>();

function isSpecial(name: string) {
  const known = special.get(name) ?? IS_SPECIAL.test(name);
  special.set(name, known);
  return known;
}

/**
 * Whether a plain element is enough for these props. A special prop counts even while it is undefined. Otherwise the
 * element would be mounted again, and lose its state, as soon as the prop gets a value.
 */
export function isPlain(props: object, ref: unknown) {
  if (ref) return false;
  for (const name in props) if (isSpecial(name)) return false;
  return true;
}

const LOOKS = new Set(['children', 'style', 'numberOfLines', 'selectable']);

const onlyLooks = (props: object) => {
  for (const name in props) if (!LOOKS.has(name)) return false;
  return true;
};

/** In React Native Web, `StyleSheet` is also a function. It returns the class names and the remaining inline styles. */
const resolveStyle = StyleSheet as unknown as (style: unknown, options: object) => [string, object | undefined];

interface Own {
  style: unknown;
  dir?: string;
}

/** Creates a plain DOM element, without the effects, listeners and measuring of the original components. */
export function plain(tag: string, props: {children?: ReactNode}, own: Own, writingDirection: string) {
  if (onlyLooks(props)) {
    const [className, style] = resolveStyle(own.style, {writingDirection});
    const looks = {dir: own.dir, className, style, children: props.children};
    return createElement(tag, looks);
  }
  const passedOn = Object.fromEntries(Object.entries(props).filter(([name]) => PASSED_ON[name]));
  const all = {...passedOn, ...own};
  const element = AccessibilityUtil.propsToAccessibilityComponent(all) ?? tag;
  return createElement(element, createDOMProps(element, all, {writingDirection}));
}

/** Like `StyleSheet.create`, but also accepts CSS properties that are missing in React Native's types. */
export const browserStyles = <Name extends string>(styles: Record<Name, object>) =>
  StyleSheet.create(styles as Record<Name, TextStyle>);
