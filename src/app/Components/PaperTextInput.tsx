import type {ComponentProps} from 'react';
import {TextInput} from 'react-native-paper';
import {getTheme} from '@/src/app/Components/getTheme';
import {unmasked} from '@/src/app/Components/unmasked';

export interface PaperTextInputProps extends ComponentProps<typeof TextInput> {
  /** Session recordings never show the entry, even while the member looks at it. */
  isSecret?: boolean;
}

/** The material kit's field in our look. */
export function PaperTextInput({isSecret, contentStyle, ...props}: PaperTextInputProps) {
  const isHidden = isSecret || props.secureTextEntry;
  const name = typeof props.label === 'string' ? props.label : props.placeholder;

  return (
    <TextInput
      theme={getTheme()}
      accessibilityLabel={name}
      {...props}
      contentStyle={[!isHidden && unmasked, contentStyle]}
    />
  );
}

PaperTextInput.Icon = TextInput.Icon;
PaperTextInput.Affix = TextInput.Affix;
