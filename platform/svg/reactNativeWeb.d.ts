import 'react-native';
import type {ReactElement} from 'react';

declare module 'react-native' {
  /** Renders an HTML or SVG element with React Native's styles and test ids. */
  export function unstable_createElement(tag: string, props: object): ReactElement;
}
