/*
 * Connects one text entry of the contact form to an input. The single `name` selects the value,
 * the error and the entry to update, so they always belong together.
 */
import {type RefObject, useRef} from 'react';
import type {TextInput} from 'react-native';
import {PresetTextInput} from '@/src/app/Components/fields/PresetTextInput';
import {useAutoFocus} from '@/src/app/Components/fields/useAutoFocus';
import type {FormState} from '@/src/app/Components/fields/useFormState';
import type {ContactEntries} from './contactEntries';

export type ContactFormState = FormState<ContactEntries>;

/**
 * Leaves out the props that the form supplies, so that a caller cannot set them as well.
 */
type TextInputOptions = Omit<Parameters<typeof PresetTextInput>[0], 'value' | 'error' | 'onChangeText' | 'inputRef'>;

interface ContactInputProps extends TextInputOptions {
  form: ContactFormState;
  name: keyof ContactEntries;
  /** Removes spaces at both ends while the member types. */
  isTrimmed?: boolean;
  autoFocusLater?: boolean;
  ref?: RefObject<TextInput | null>;
}

export function ContactInput({form, name, isTrimmed, autoFocusLater, ref, ...props}: ContactInputProps) {
  // Hooks must run on every render, so this ref is created even when the caller's own is used.
  const own = useRef<TextInput>(null);
  const input = ref ?? own;
  useAutoFocus(input, {isWanted: autoFocusLater === true});

  // Errors stay hidden until the form is touched, so a new form doesn't open with "Please enter an
  // email".
  return (
    <PresetTextInput
      {...props}
      inputRef={input}
      showPlaceholderWhenDisabled={false}
      value={form.values[name]}
      error={form.isTouched ? form.errors[name] : undefined}
      onChangeText={text => form.setFieldValue(name, isTrimmed ? text.trim() : text)}
    />
  );
}
