/*
 * Shows a six-digit code in separate boxes, while one transparent text field laid over them takes
 * the input. The parent owns the code: typed or pasted text is reduced to digits, reported through
 * the callback, and comes back as the prop that both the boxes and the field display. The length
 * of that prop also decides which box is highlighted.
 */
import type {RefObject} from 'react';
import {type StyleProp, StyleSheet, Text, TextInput, type TextStyle, View, type ViewStyle} from 'react-native';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {PaperHelperText} from './PaperHelperText';
import {useAutoFocus} from './useAutoFocus';

interface TwoFactorCodeInputProps {
  input: RefObject<TextInput | null>;
  code: string;
  /**
   * Text that isn't empty counts as an error: it colors the highlighted box, marks the field as
   * invalid and makes a complete code selected on focus.
   */
  error: string;
  onCodeChange(code: string): void;
  /**
   * Only an explicit `false` keeps the focus after submitting. If it is left out, the field blurs.
   */
  blurOnSubmit?: boolean;
  customContainerStyle?: StyleProp<ViewStyle>;
  errorTextStyle?: StyleProp<TextStyle>;
}

/**
 * The number of entries is also the maximum length of the code, and each index completes a test ID
 * key, from `_CODE_INPUT0` to `_CODE_INPUT5`.
 */
const BOXES = [0, 1, 2, 3, 4, 5] as const;
const testIds = TestIds.LOGIN_AND_SIGNUP._2FA;

/** Six boxes under one invisible text field, so that the member can paste the code or the system can fill it in. */
export function TwoFactorCodeInput({
  input,
  code,
  error,
  onCodeChange,
  blurOnSubmit,
  customContainerStyle,
  errorTextStyle,
}: TwoFactorCodeInputProps) {
  // The box of the last digit entered, not the next free one: "123" gives 2, while an empty code
  // and "1" both give 0.
  const current = Math.max(0, code.length - 1);
  useAutoFocus(input);

  /** Emails may contain the code in groups, such as "123 456". */
  const onChangeText = (text: string) => {
    // The separators must go before the cut: "123 456" becomes "123456", whereas cutting first
    // would leave "123 45" and lose the last digit.
    const digits = text.replace(/\D/g, '').slice(0, BOXES.length);
    // A letter, or a seventh digit at the end, leaves the same digits, so the parent isn't called
    // for it.
    if (digits !== code) onCodeChange(digits);
  };

  // The text field comes after the boxes so that it lies on top and receives the touches. The
  // digits are hidden from screen readers, which would otherwise read the code twice.
  return (
    <View>
      <View style={[styles.row, customContainerStyle]}>
        {BOXES.map(index => (
          <View
            key={index}
            style={[styles.box, index === current && styles.current, index === current && !!error && styles.wrong]}
          >
            <Text
              aria-hidden
              testID={testIds[`_CODE_INPUT${index}`]}
              style={[styles.digit, !code[index] && styles.empty]}
            >
              {code[index] ?? '0'}
            </Text>
          </View>
        ))}
        <TextInput
          ref={input}
          accessibilityLabel="Verification code"
          aria-invalid={!!error}
          value={code}
          onChangeText={onChangeText}
          selectTextOnFocus={!!error && code.length === BOXES.length} // the next code replaces the wrong one
          contextMenuHidden
          textContentType="oneTimeCode"
          autoComplete="one-time-code"
          autoCorrect={false}
          inputMode="numeric"
          submitBehavior={blurOnSubmit === false ? 'submit' : 'blurAndSubmit'}
          style={styles.input}
        />
      </View>
      <PaperHelperText type="error" style={[styles.error, errorTextStyle]}>
        {error}
      </PaperHelperText>
    </View>
  );
}

/**
 * `wrong` only changes the color. Its border is visible because `current` sets the width on the
 * same box.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'center'},
  box: {
    flexShrink: 1,
    width: SCREEN._WIDTH * 0.1333,
    height: 60,
    marginHorizontal: 2,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.WHITE._THREE,
  },
  current: {borderWidth: 2, borderColor: Colors.BLUE._THREE},
  wrong: {borderColor: Colors._QUILLNEST_RED},
  digit: {fontFamily: FONTS.PROXIMA_NOVA._REGULAR, fontSize: 40, lineHeight: 48, color: Colors.BLACK._TWO},
  empty: {color: Colors.GREY._FOUR},
  input: {...StyleSheet.absoluteFill, opacity: 0},
  error: {marginTop: 10, lineHeight: 18, textAlign: 'center'},
});
