/*
 * Draws a text input whose label rests where the text will go and moves up, smaller, once the
 * field has focus or content. Focus is the one state held here; the text itself belongs to the
 * caller, who passes `value` or `defaultValue`. Focus, content and error together decide the
 * label's place, the colour and the placeholder on each render.
 */
import {type Ref, useState} from 'react';
import {
  type BlurEvent,
  type FocusEvent,
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import {Colors} from '@/constants/Colors';
import {DesignColors} from '@/src/app/Components/DesignColors';

export interface MaterialTextFieldProps extends TextInputProps {
  label?: string;
  error?: string;
  disabled?: boolean;
  /** Of label and line while the field has the focus. */
  tintColor?: string;
  baseColor?: string;
  errorColor?: string;
  /** Of the label above the text. */
  labelTextStyle?: StyleProp<TextStyle>;
  /** Of the line below the field. */
  titleTextStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  ref?: Ref<TextInput>;
}

/** A field on a line, with a label that makes room for the text, and a line for errors below. */
export function MaterialTextField({
  label,
  error,
  disabled = false,
  tintColor = DesignColors._QUILLNEST,
  baseColor = Colors.GREY._TWO,
  errorColor = DesignColors._QUILLNEST_RED,
  labelTextStyle,
  titleTextStyle,
  containerStyle,
  style,
  onFocus,
  onBlur,
  ...props
}: MaterialTextFieldProps) {
  const [isFocused, setFocused] = useState(false);
  // An empty string counts as no content, so the label comes back down when an empty field loses
  // the focus.
  const isFloating = isFocused || !!props.value || !!props.defaultValue;
  // An error outranks focus: a focused field with an error keeps `errorColor`. The same colour
  // paints label and line.
  const color = error ? errorColor : isFocused ? tintColor : baseColor;

  // The caller's handler is taken out of `props` and called from here, so that tracking the focus
  // does not replace it.
  const onFieldFocus = (event: FocusEvent) => {
    setFocused(true);
    onFocus?.(event);
  };
  const onFieldBlur = (event: BlurEvent) => {
    setFocused(false);
    onBlur?.(event);
  };

  // `editable` and the focus handlers follow the spread, so `props` cannot undo them. The
  // placeholder waits until the label has floated, or the two would overlap. The error's text
  // element stays mounted when empty, which keeps its height reserved.
  return (
    <View style={[containerStyle, disabled && styles.disabled]}>
      <View style={[styles.field, {borderBottomColor: color}]}>
        {label ? (
          <Text
            aria-hidden
            numberOfLines={1}
            style={[styles.label, isFloating && [styles.floating, labelTextStyle], {color}]}
          >
            {label}
          </Text>
        ) : null}
        <TextInput
          accessibilityLabel={label}
          aria-invalid={!!error}
          {...props}
          editable={!disabled && props.editable}
          onFocus={onFieldFocus}
          onBlur={onFieldBlur}
          placeholder={isFloating || !label ? props.placeholder : undefined}
          placeholderTextColor={Colors.GREY._TWO}
          style={[styles.input, style]}
        />
      </View>
      <Text aria-live="polite" style={[styles.title, titleTextStyle, {color: errorColor}]}>
        {error}
      </Text>
    </View>
  );
}

/**
 * Label only: `top` and `font-size` glide between the resting and the floating values, 26 to 2 and
 * 16 to 12.
 */
const moves = {transitionProperty: 'top, font-size', transitionDuration: '150ms'};

const styles = StyleSheet.create({
  field: {minHeight: 56, paddingTop: 24, borderBottomWidth: 1},
  label: {position: 'absolute', left: 0, right: 0, top: 26, fontSize: 16, lineHeight: 22, ...moves},
  floating: {top: 2, fontSize: 12, lineHeight: 18},
  input: {minHeight: 30, fontSize: 16, color: Colors.BLACK._TWO, outlineWidth: 0},
  title: {minHeight: 18, paddingTop: 2, lineHeight: 16},
  disabled: {opacity: 0.6},
});
