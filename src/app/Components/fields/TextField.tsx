import {memo, type ReactNode, type Ref, type RefObject, useState} from 'react';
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
import {FONTS} from '@/constants/AppConstants/FONTS';
import {Colors} from '@/constants/Colors';

export interface TextFieldProps extends Omit<TextInputProps, 'style'> {
  /** `flat` has an underline, `outlined` has a frame. */
  mode?: 'flat' | 'outlined';
  label?: string;
  error?: boolean;
  disabled?: boolean;
  left?: ReactNode;
  right?: ReactNode;
  /** The colors of the border and the label: with the focus, without the focus, and with an error. */
  tintColor?: string;
  baseColor?: string;
  errorColor?: string;
  /** The style of the label while it is above the text. */
  labelTextStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  /** The style of the text. */
  contentStyle?: StyleProp<TextStyle>;
  ref?: Ref<TextInput>;
  /** The field that "next" on the keyboard focuses. Without it the keyboard has a "done" key. */
  next?: RefObject<TextInput | null>;
}

/** A text field whose label moves up to make room for the text. */
export function TextField({
  mode = 'flat',
  label,
  error = false,
  disabled = false,
  left,
  right,
  tintColor = Colors.BLUE._THREE,
  baseColor = Colors.GREY._THREE,
  errorColor = Colors._QUILLNEST_RED,
  labelTextStyle,
  style,
  contentStyle,
  next,
  ...props
}: TextFieldProps) {
  const {isFocused, isFilled, handlers} = useEntry(props);
  const isFloating = isFocused || isFilled;
  const shape = mode === 'outlined' ? outlined : flat;
  const edge = error ? errorColor : isFocused ? tintColor : baseColor;
  const input = (
    <TextInput
      accessibilityLabel={label}
      aria-invalid={error}
      placeholderTextColor={Colors.GREY._TWO}
      returnKeyType={props.multiline ? undefined : 'done'}
      selectTextOnFocus={/^(dec|num)/.test(props.inputMode ?? props.keyboardType ?? '')} // typing replaces the number
      {...(next && {returnKeyType: 'next', submitBehavior: 'submit', onSubmitEditing: () => next.current?.focus()})}
      {...props}
      {...handlers}
      editable={!disabled && props.editable !== false}
      placeholder={label && !isFloating ? undefined : props.placeholder}
      style={[styles.text, shape.text, props.multiline ? [styles.inRow, shape.lines] : styles.fill, contentStyle]}
    />
  );

  return (
    <View style={[styles.field, shape.field, disabled && styles.disabled, style]}>
      <Edge shape={shape} color={edge} isStrong={error || isFocused} />
      {left}
      {props.multiline ? input : <View style={styles.inRow}>{input}</View>}
      {right}
      {label ? (
        <Label
          text={label}
          shape={shape}
          color={error || isFocused ? edge : Colors.GREY._TWO}
          isFloating={isFloating}
          isAfterIcon={!!left}
          style={labelTextStyle}
        />
      ) : null}
    </View>
  );
}

type Shape = typeof outlined | typeof flat;

/** The border and the label use `memo`, because typing rarely changes them. */
const Edge = memo(({shape, color, isStrong}: {shape: Shape; color: string; isStrong: boolean}) => (
  <View
    style={[StyleSheet.absoluteFill, styles.edge, shape.edge, isStrong && shape.strongEdge, {borderColor: color}]}
  />
));

interface LabelProps {
  text: string;
  shape: Shape;
  color: string;
  isFloating: boolean;
  isAfterIcon: boolean;
  style: StyleProp<TextStyle>;
}

const Label = memo(({text, shape, color, isFloating, isAfterIcon, style}: LabelProps) => (
  <View
    aria-hidden
    style={[styles.place, shape.place, isAfterIcon && styles.afterIcon, isFloating && shape.floatingPlace]}
  >
    {isFloating ? <View style={shape.gap} /> : null}
    <Text numberOfLines={1} style={[styles.label, isFloating && [shape.floatingLabel, style], {color}]}>
      {text}
    </Text>
  </View>
));

/** Whether the field has the focus, and whether it contains text. Also works if the parent passes no `value`. */
function useEntry({value, defaultValue, onFocus, onBlur, onChangeText}: TextInputProps) {
  const [isFocused, setFocused] = useState(false);
  const [entry, setEntry] = useState(defaultValue);
  const handlers = {
    onFocus: (event: FocusEvent) => {
      setFocused(true);
      onFocus?.(event);
    },
    onBlur: (event: BlurEvent) => {
      setFocused(false);
      onBlur?.(event);
    },
    onChangeText: (text: string) => {
      setEntry(text);
      onChangeText?.(text);
    },
  };
  return {isFocused, isFilled: !!(value ?? entry), handlers};
}

const SIDE = 14;
const ICON = 44;

const styles = StyleSheet.create({
  field: {flexDirection: 'row', alignItems: 'center', minHeight: 56},
  disabled: {opacity: 0.6},
  edge: {pointerEvents: 'none'},
  inRow: {flex: 1, minWidth: 0, alignSelf: 'stretch'},
  /** With an absolute position, typing makes the browser lay out only this field and not the whole form. */
  fill: {position: 'absolute', width: '100%', height: '100%'},
  text: {
    fontFamily: FONTS.PROXIMA_NOVA._REGULAR,
    fontSize: 16,
    lineHeight: 22,
    color: Colors.BLACK._TWO,
    outlineWidth: 0,
  },
  place: {
    position: 'absolute',
    left: 0,
    top: 17,
    maxWidth: '90%',
    pointerEvents: 'none',
    transitionProperty: 'top',
    transitionDuration: '150ms',
  },
  label: {
    fontFamily: FONTS.PROXIMA_NOVA._REGULAR,
    fontSize: 16,
    lineHeight: 22,
    transitionProperty: 'font-size',
    transitionDuration: '150ms',
  },
  afterIcon: {left: ICON - SIDE},
});

const outlined = StyleSheet.create({
  field: {borderRadius: 4, backgroundColor: Colors.WHITE._ONE},
  edge: {borderWidth: 1, borderRadius: 4},
  strongEdge: {borderWidth: 2},
  text: {paddingHorizontal: SIDE},
  place: {paddingHorizontal: SIDE},
  lines: {paddingTop: 17, paddingBottom: 17, textAlignVertical: 'top'},
  floatingPlace: {left: SIDE - 5, top: -7, paddingHorizontal: 5},
  floatingLabel: {fontSize: 12, lineHeight: 15},
  /** Covers the border behind the label. It is taller, because browsers may shift the border by rounding. */
  gap: {position: 'absolute', left: 0, right: 0, top: 6, height: 4, backgroundColor: Colors.WHITE._ONE},
});

const flat = StyleSheet.create({
  field: {},
  edge: {borderBottomWidth: 1},
  strongEdge: {},
  text: {paddingTop: 18},
  place: {top: 24},
  lines: {paddingTop: 26, paddingBottom: 8, textAlignVertical: 'top'},
  floatingPlace: {top: 2},
  floatingLabel: {fontSize: 12, lineHeight: 18},
  gap: {},
});
