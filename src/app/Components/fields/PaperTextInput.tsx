import {getTheme} from '@/src/app/Components/colors/getTheme';
import {TextField, type TextFieldProps} from '@/src/app/Components/fields/TextField';
import {unmasked} from '@/src/app/Components/texts/unmasked';

export interface PaperTextInputProps extends TextFieldProps {
  /** Session recordings never show the entry, even while the member looks at it. */
  isSecret?: boolean;
}

const {colors} = getTheme();

/** The keyboard must not take a password or an address for a misspelt word, nor learn it. */
const asTyped = {autoCorrect: false, spellCheck: false};

/** The field of function screens. `TextFieldIcon` and `TextFieldAffix` stand at its ends. */
export function PaperTextInput({isSecret, contentStyle, ...props}: PaperTextInputProps) {
  const isPassword = isSecret || props.secureTextEntry;
  return (
    <TextField
      tintColor={colors.primary}
      baseColor={colors.placeholder}
      errorColor={colors.error}
      {...((isPassword || props.inputMode === 'email') && asTyped)}
      {...props}
      contentStyle={[!isPassword && unmasked, contentStyle]}
    />
  );
}
