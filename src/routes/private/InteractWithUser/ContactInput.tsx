/*
 * Connects a text input to one field of a contact form: the value comes from the form by `name`,
 * and typed text goes back into it.
 */
import {useRef} from 'react';
import type {TextInput} from 'react-native';
import {PresetTextInput} from '@/src/app/Components/PresetTextInput';
import type {FormState} from '@/src/app/Components/useFormState';
import {useOnMount} from '@/src/app/Components/useOnMount';
import type {ContactEntries} from './contactEntries';

export type ContactFormState = FormState<ContactEntries>;

type TextInputOptions = Omit<Parameters<typeof PresetTextInput>[0], 'value' | 'error' | 'onChangeText' | 'inputRef'>;

interface ContactInputProps extends TextInputOptions {
  form: ContactFormState;
  name: keyof ContactEntries;
  /** Drops blanks at both ends as they are typed. */
  isTrimmed?: boolean;
  /** Takes the focus when the form has come to rest. */
  autoFocusLater?: boolean;
}

const MS_UNTIL_REST = 1000;

export function ContactInput({form, name, isTrimmed, autoFocusLater, ...props}: ContactInputProps) {
  const input = useRef<TextInput>(null);
  useOnMount(() => {
    if (!autoFocusLater) return;
    const timer = setTimeout(() => input.current?.focus(), MS_UNTIL_REST);
    // Without this, an input that is gone within the second would leave its timer running.
    return () => clearTimeout(timer);
  });

  // The form's props come after `props`, so they win over a caller's. An error stays hidden until
  // the form has been touched, even if the field is already invalid.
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
