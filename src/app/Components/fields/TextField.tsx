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
  /** On a line, or in a frame. */
  mode?: 'flat' | 'outlined';
  label?: string;
  error?: boolean;
  disabled?: boolean;
  left?: ReactNode;
  right?: ReactNode;
  /** Of edge and label: with the focus, at rest, and with an error. */
  tintColor?: string;
  baseColor?: string;
  errorColor?: string;
  /** Of the label while it stands above the text. */
  labelTextStyle?: StyleProp<TextStyle>;
  /** Of the whole field. */
  style?: StyleProp<ViewStyle>;
  /** Of the text. */
  contentStyle?: StyleProp<TextStyle>;
  ref?: Ref<TextInput>;
  /** The field to which the keyboard's own key leads. Without one that key ends the typing. */
  next?: RefObject<TextInput | null>;
}

/** A field whose label makes room for the text. */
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
      selectTextOnFocus={/^(dec|num)/.test(props.inputMode ?? props.keyboardType ?? '')} // a new number replaces it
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

/** Most letters change neither this nor the label. */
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

/** Whether the field has the focus and holds a text, also when its owner keeps no value. */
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
  /** Out of the row, so that a letter makes the browser lay out this field alone, not the form. */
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
  /** Covers the edge, and a point around it: where a point has no whole pixels, the edge ends beside its place. */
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
