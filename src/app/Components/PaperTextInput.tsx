import {getTheme} from '@/src/app/Components/getTheme';
import {TextField, type TextFieldProps} from '@/src/app/Components/TextField';
import {unmasked} from '@/src/app/Components/unmasked';

export interface PaperTextInputProps extends TextFieldProps {
  /** Session recordings never show the entry, even while the member looks at it. */
  isSecret?: boolean;
}

const {colors} = getTheme();

/** The field of function screens. `TextFieldIcon` and `TextFieldAffix` stand at its ends. */
export const PaperTextInput = ({isSecret, contentStyle, ...props}: PaperTextInputProps) => (
  <TextField
    tintColor={colors.primary}
    baseColor={colors.placeholder}
    errorColor={colors.error}
    {...props}
    contentStyle={[!isSecret && !props.secureTextEntry && unmasked, contentStyle]}
  />
);
