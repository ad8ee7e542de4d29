import {createRef} from 'react';
import type {KeyboardTypeOptions} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {getOptimalFontSize} from '@/core/common/getOptimalFontSize';
import {INPUT_TYPES, type InputRules, isValidInput} from '@/src/app/Components/fields/isValidInput';
import {QNTextInput, type QNTextInputProps} from '@/src/app/Components/fields/QNTextInput';
import {BaseComponent} from '@/src/app/Components/screens/BaseComponent';

interface UserInputProps
  extends Omit<QNTextInputProps, 'value' | 'keyboardType' | 'secureTextEntry' | 'clearButtonMode'>,
    InputRules {
  text: string;
  /** A long text gets smaller letters, so that it stays on its line. */
  dynamicStyle?: {maxFontSize: number; minFontSize: number};
}

const KEYBOARDS: Record<string, KeyboardTypeOptions> = {
  [INPUT_TYPES.EMAIL]: 'email-address',
  [INPUT_TYPES.NUMBER]: 'number-pad',
  [INPUT_TYPES.PHONE]: 'phone-pad',
  [INPUT_TYPES.NUMBER_AND_PUNCTUATION]: 'numbers-and-punctuation',
};

const MARGINS = 64;
const base = {textAlign: 'center', padding: 4, color: Colors.BLACK._TWO, fontStyle: 'normal'} as const;

/** A field that knows what is typed into it: its keyboard, whether letters are hidden, and what is valid follow from that. */
export class UserInput extends BaseComponent<UserInputProps> {
  static readonly types = INPUT_TYPES;
  private readonly field = createRef<QNTextInput>();
  /** A keyboard that changes while somebody types would close. */
  private readonly keyboardType = KEYBOARDS[this.props.type ?? ''] ?? 'default';

  isValid(value: unknown) {
    return isValidInput(value, this.props);
  }

  focus() {
    this.field.current?.focus();
  }

  blur() {
    this.field.current?.blur();
  }

  getTextInputRef() {
    return this.field.current;
  }

  render() {
    const {type, text, style, dynamicStyle, extraValidation, maxValue, ...props} = this.props;
    const fontSize =
      dynamicStyle && text && getOptimalFontSize(text, {...dynamicStyle, viewWidth: SCREEN._WIDTH - MARGINS});
    return (
      <QNTextInput
        autoCapitalize="none"
        autoCorrect
        {...props}
        ref={this.field}
        value={text}
        keyboardType={this.keyboardType}
        secureTextEntry={type === INPUT_TYPES.PASSWORD}
        clearButtonMode="while-editing"
        style={[base, style, fontSize ? {fontSize} : null]}
      />
    );
  }
}
