/*
 * Wraps the native text input with the look of a full-width form row and a few defaults.
 */
import {StyleSheet, TextInput, type TextInputProps} from 'react-native';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {Colors} from '@/constants/Colors';

/**
 * Order matters: props come after the defaults and can replace them, but the style comes last, so
 * a style passed by the caller has no effect.
 */
export const TextRow = (props: TextInputProps) => (
  <TextInput
    returnKeyType={props.multiline ? undefined : 'done'}
    placeholderTextColor={Colors.GREY._TWO}
    selectionColor={Colors.BLACK._TWO}
    {...props}
    style={styles.row}
  />
);

const styles = StyleSheet.create({
  row: {
    minHeight: 54,
    paddingHorizontal: 15,
    paddingVertical: 15,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.GREY._ONE,
    fontFamily: FONTS.PROXIMA_NOVA._REGULAR,
    fontSize: 16,
    color: Colors.BLACK._TWO,
    backgroundColor: Colors.WHITE._ONE,
  },
});
