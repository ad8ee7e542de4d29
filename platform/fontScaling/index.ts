import {type ComponentType, createElement} from 'react';
import type {TextInputProps, TextProps} from 'react-native';

// The exports themselves, not a copy of them: whoever asks for `Text` after this gets the one below.
const reactNative: {
  Text: ComponentType<TextProps>;
  TextInput: ComponentType<TextInputProps> & {State: unknown};
} = require('react-native');

const {Text, TextInput} = reactNative;
const SteadyText = (props: TextProps) => createElement(Text, {allowFontScaling: false, ...props});
const SteadyTextInput = (props: TextInputProps) => createElement(TextInput, {allowFontScaling: false, ...props});
SteadyTextInput.State = TextInput.State;

/** The layouts are drawn for their own sizes, so texts ignore the system's setting unless they ask for it. */
export function disableFontScaling() {
  Object.defineProperty(reactNative, 'Text', {get: () => SteadyText});
  Object.defineProperty(reactNative, 'TextInput', {get: () => SteadyTextInput});
}
