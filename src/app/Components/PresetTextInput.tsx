/*
 * Puts an outlined input and its error text into one form field. The value may be a string, a
 * number or nothing and is turned into text here, while the error string serves twice: as a flag
 * on the input and as the text below it. The label goes through a hook first, because Android gets
 * it only after the first drawing.
 */
import {type ComponentProps, type Ref, useEffect, useState} from 'react';
import {type StyleProp, StyleSheet, type TextInput, type TextStyle, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {IS_ANDROID} from '@/platform/device';
import {PaperHelperText} from '@/src/app/Components/PaperHelperText';
import {PaperTextInput, type PaperTextInputProps} from '@/src/app/Components/PaperTextInput';

interface PresetTextInputProps extends Omit<PaperTextInputProps, 'error' | 'value'> {
  value?: string | number | null;
  label?: string;
  /** The text of the error. */
  error?: string | null;
  icon?: ComponentProps<typeof PaperTextInput.Icon>['icon'];
  iconOnPress?(): void;
  /** What the icon does, for screen readers. */
  iconLabel?: string;
  /**
   * Drops the error's text and its room; the input is still marked as invalid.
   */
  disableErrorView?: boolean;
  /**
   * On unless turned off: a disabled field then hides its value, so that the placeholder can show.
   */
  showPlaceholderWhenDisabled?: boolean;
  inputRef?: Ref<TextInput>;
  style?: StyleProp<TextStyle>;
}

/** The outlined field of forms, with room for its error below. */
export function PresetTextInput({
  value,
  label,
  disabled,
  icon,
  iconOnPress,
  iconLabel,
  disableErrorView = false,
  error,
  inputRef,
  style,
  showPlaceholderWhenDisabled = true,
  ...props
}: PresetTextInputProps) {
  const shownLabel = useLabel(label);
  // Example: a disabled field with the value 5 gets an empty text, or "5" if
  // `showPlaceholderWhenDisabled` is false. An enabled field with 0 shows "0", since only null and
  // undefined become empty.
  const showsPlaceholder = disabled && showPlaceholderWhenDisabled;

  return (
    <View>
      <PaperTextInput
        mode="outlined"
        autoFocus={false}
        accessibilityLabel={label}
        aria-invalid={!!error}
        disabled={disabled}
        label={shownLabel}
        value={showsPlaceholder ? '' : String(value ?? '')}
        ref={inputRef}
        style={[styles.field, style]}
        error={!!error}
        right={
          icon && (
            <PaperTextInput.Icon icon={icon} disabled={disabled} onPress={iconOnPress} accessibilityLabel={iconLabel} />
          )
        }
        {...props}
      />
      {disableErrorView ? null : (
        <PaperHelperText type="error" visible={!!error} style={styles.error}>
          {error}
        </PaperHelperText>
      )}
    </View>
  );
}

/** Android's field measures its label wrongly when it is there from the first drawing on. */
function useLabel(label?: string) {
  const [laterLabel, setLaterLabel] = useState<string>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the label stays as it was then
  useEffect(() => {
    // Without a delay, the timer still fires after the effect has returned, so the label arrives
    // in a later render. The cleanup stops it if the field is gone by then.
    const timer = setTimeout(() => setLaterLabel(label));
    return () => clearTimeout(timer);
  }, []);
  return IS_ANDROID ? laterLabel : label;
}

const styles = StyleSheet.create({
  field: {paddingVertical: 2},
  error: {height: 14, lineHeight: 14, paddingVertical: 0, color: Colors._QUILLNEST_RED},
});
