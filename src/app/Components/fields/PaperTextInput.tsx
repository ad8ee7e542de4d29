import {getTheme} from '@/src/app/Components/colors/getTheme';
import {TextField, type TextFieldProps} from '@/src/app/Components/fields/TextField';
import {unmasked} from '@/src/app/Components/texts/unmasked';

export interface PaperTextInputProps extends TextFieldProps {
  /** Hides the text in session recordings, even while the member can see it. */
  isSecret?: boolean;
}

const {colors} = getTheme();

/** For passwords and email addresses: the keyboard must not correct them or remember them. */
const asTyped = {autoCorrect: false, spellCheck: false};

/** `left` and `right` can contain a `TextFieldIcon`. */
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
