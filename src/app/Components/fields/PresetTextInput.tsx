/*
 * Puts a `PaperTextInput` into an outlined frame, with an optional icon on the right and a note
 * below. The error is split: the input only learns whether there is one, and `FieldNote` gets the
 * text.
 */
import type {ReactNode, Ref} from 'react';
import {StyleSheet, type TextInput, View} from 'react-native';
import {FieldNote} from '@/src/app/Components/fields/FieldNote';
import {memoDeep} from '@/src/app/Components/fields/memoDeep';
import {PaperTextInput, type PaperTextInputProps} from '@/src/app/Components/fields/PaperTextInput';
import {TextFieldIcon} from '@/src/app/Components/fields/TextFieldIcon';

interface PresetTextInputProps extends Omit<PaperTextInputProps, 'error' | 'value'> {
  /**
   * Null and undefined become an empty text, but 0 is shown as "0".
   */
  value?: string | number | null;
  label?: string;
  error?: string | null;
  /** Shown while there is no error. */
  hint?: string;
  icon?: ReactNode;
  iconOnPress?(): void;
  /** What the icon does, for screen readers. */
  iconLabel?: string;
  /**
   * Leaves out the note below the field, and with it the hint too.
   */
  disableErrorView?: boolean;
  /**
   * True by default, so a disabled field shows its placeholder even if it has a value. Pass false
   * to show the value.
   */
  showPlaceholderWhenDisabled?: boolean;
  inputRef?: Ref<TextInput>;
}

/** The text field of forms. It has a frame, and space for an error message below. */
export const PresetTextInput = memoDeep(function PresetTextInput({
  value,
  label,
  disabled,
  icon,
  iconOnPress,
  iconLabel,
  disableErrorView = false,
  error,
  hint,
  inputRef,
  style,
  showPlaceholderWhenDisabled = true,
  ...props
}: PresetTextInputProps) {
  const showsPlaceholder = disabled && showPlaceholderWhenDisabled;

  // The remaining props come after the presets, so a caller can replace `mode`, `autoFocus`,
  // `accessibilityLabel` or `right`.
  return (
    <View>
      <PaperTextInput
        mode="outlined"
        autoFocus={false}
        accessibilityLabel={label}
        disabled={disabled}
        label={label}
        value={showsPlaceholder ? '' : String(value ?? '')}
        ref={inputRef}
        style={[styles.field, style]}
        error={!!error}
        right={
          icon && <TextFieldIcon icon={icon} disabled={disabled} onPress={iconOnPress} accessibilityLabel={iconLabel} />
        }
        {...props}
      />
      {disableErrorView ? null : <FieldNote error={error} hint={hint} isFlat={props.mode === 'flat'} />}
    </View>
  );
});

const styles = StyleSheet.create({field: {marginVertical: 7}});
