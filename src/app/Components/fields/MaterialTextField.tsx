/*
 * Adds a line for the error message below a `TextField`. The field itself just learns whether
 * there is an error, while the message is shown here in the same color. The line stays in place
 * without a message, so a short error doesn't move what is below.
 */
import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {Colors} from '@/constants/Colors';
import {TextField, type TextFieldProps} from '@/src/app/Components/fields/TextField';

export interface MaterialTextFieldProps extends Omit<TextFieldProps, 'error' | 'style' | 'contentStyle'> {
  /**
   * An empty text counts as no error.
   */
  error?: string;
  /** The style of the error message. */
  titleTextStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Goes to the content of the field. The view around it takes `containerStyle`.
   */
  style?: StyleProp<TextStyle>;
}

export const MaterialTextField = ({
  error,
  errorColor = Colors._QUILLNEST_RED,
  titleTextStyle,
  containerStyle,
  style,
  ...props
}: MaterialTextFieldProps) => (
  <View style={containerStyle}>
    <TextField {...props} error={!!error} errorColor={errorColor} contentStyle={style} />
    <Text accessibilityLiveRegion="polite" style={[styles.error, titleTextStyle, {color: errorColor}]}>
      {error}
    </Text>
  </View>
);

/**
 * The minimum height is that of one line of text: 2 of padding plus a line height of 16.
 */
const styles = StyleSheet.create({
  error: {minHeight: 18, paddingTop: 2, fontFamily: FONTS.PROXIMA_NOVA._REGULAR, fontSize: 14, lineHeight: 16},
});
