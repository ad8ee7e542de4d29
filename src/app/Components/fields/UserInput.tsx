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
  /** Reduces the font size of a long text, so that it fits on one line. */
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

/** A text field whose `type` decides which keyboard opens, whether the text is hidden, and which texts are valid. */
export class UserInput extends BaseComponent<UserInputProps> {
  static readonly types = INPUT_TYPES;
  private readonly field = createRef<QNTextInput>();
  /** Doesn't change later, because a new type would close the keyboard while the member is typing. */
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
