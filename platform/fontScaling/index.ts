import {type ComponentType, createElement} from 'react';
import type {TextInputProps, TextProps} from 'react-native';

// `require` returns the package's own exports object. Modules that read `Text` from it after `disableFontScaling` get
// `SteadyText`.
const reactNative: {
  Text: ComponentType<TextProps>;
  TextInput: ComponentType<TextInputProps> & {State: unknown};
} = require('react-native');

const {Text, TextInput} = reactNative;
const SteadyText = (props: TextProps) => createElement(Text, {allowFontScaling: false, ...props});
const SteadyTextInput = (props: TextInputProps) => createElement(TextInput, {allowFontScaling: false, ...props});
SteadyTextInput.State = TextInput.State;

/**
 * The layouts are designed for fixed text sizes. So texts ignore the system's font size, unless they set
 * `allowFontScaling`.
 */
export function disableFontScaling() {
  Object.defineProperty(reactNative, 'Text', {get: () => SteadyText});
  Object.defineProperty(reactNative, 'TextInput', {get: () => SteadyTextInput});
}
