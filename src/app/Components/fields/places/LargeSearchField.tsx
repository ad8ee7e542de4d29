/*
 * Gives the shared text input the look for searching and hands the parent's value and callbacks on
 * to it, without any state of its own.
 */
import type {RefObject} from 'react';
import {StyleSheet, type TextInput} from 'react-native';
import {Colors} from '@/constants/Colors';
import {QNTextInput} from '@/src/app/Components/fields/QNTextInput';

interface LargeSearchFieldProps {
  inputRef: RefObject<TextInput | null>;
  /**
   * Also the accessibility label, so the field keeps its name after typed text has replaced the
   * placeholder.
   */
  placeholder: string;
  value: string;
  /**
   * Independent of `lineHeight`: a size of 40 alone would keep the line height of 34, so set both.
   */
  fontSize?: number;
  lineHeight?: number;
  onFocus?(): void;
  onChangeText(text: string): void;
}

/** The text field of a screen that is only for searching. It has large text and no frame. */
export const LargeSearchField = ({fontSize = 28, lineHeight = 34, ...props}: LargeSearchFieldProps) => (
  <QNTextInput
    accessibilityLabel={props.placeholder}
    placeholderTextColor={Colors.GREY._TWO}
    selectionColor={Colors._QUILLNEST}
    autoCorrect={false}
    returnKeyType="done"
    style={[styles.field, {fontSize, lineHeight}]}
    {...props}
  />
);

/**
 * `outlineStyle` removes the focus outline that browsers draw.
 */
const styles = StyleSheet.create({
  field: {
    minHeight: 44,
    marginTop: 12,
    marginBottom: 16,
    marginHorizontal: 14,
    padding: 0,
    fontWeight: 'bold',
    color: Colors.BLACK._TWO,
    outlineStyle: 'none',
  } as object,
});
