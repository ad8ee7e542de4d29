/*
 * Presets a text field for email addresses. Callers may override the keyboard settings, but
 * onChangeText comes after the spread, so they receive the text without spaces at either end.
 */
import type {ComponentProps} from 'react';
import {PresetTextInput} from '@/src/app/Components/fields/PresetTextInput';

interface EmailFieldProps extends ComponentProps<typeof PresetTextInput> {
  onChangeText(address: string): void;
}

/** Removes the spaces that keyboards add. */
export const EmailField = ({onChangeText, ...props}: EmailFieldProps) => (
  <PresetTextInput
    autoCapitalize="none"
    autoComplete="email"
    inputMode="email"
    keyboardType="email-address"
    textContentType="emailAddress"
    {...props}
    onChangeText={text => onChangeText(text.trim())}
  />
);
