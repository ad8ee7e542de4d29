import 'react-native';
import type {ReactElement} from 'react';

declare module 'react-native' {
  /** Draws an element of the browser's own with the framework's styles and test ids. */
  export function unstable_createElement(tag: string, props: object): ReactElement;
}
