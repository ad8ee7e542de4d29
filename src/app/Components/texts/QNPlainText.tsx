/*
 * Passes its props to React Native's `Text` without adding a style.
 */
import {Text, type TextProps} from 'react-native';

export const QNPlainText = (props: TextProps) => <Text {...props} />;
