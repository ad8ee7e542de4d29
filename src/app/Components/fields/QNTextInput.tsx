/*
 * Wraps a text input in a class, so that its owner can call `focus`, `blur` and `isFocused` on it.
 * It renders a plain `TextInput` or, with `isMaterial`, a `MaterialTextField`, and `field` refers
 * to whichever is used. The state only tells whether the text is empty, which decides if
 * `placeholderStyle` applies.
 */
import {createRef, type RefObject} from 'react';
import {type StyleProp, TextInput, type TextInputChangeEvent, type TextInputProps, type TextStyle} from 'react-native';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {MaterialTextField, type MaterialTextFieldProps} from '@/src/app/Components/fields/MaterialTextField';
import {BaseComponent} from '@/src/app/Components/screens/BaseComponent';

export interface QNTextInputProps extends TextInputProps, Pick<MaterialTextFieldProps, 'label' | 'error'> {
  placeholderStyle?: StyleProp<TextStyle>;
  isMaterial?: boolean;
  inputRef?: RefObject<TextInput | null>;
}

const base = {fontFamily: FONTS._PROXIMA_NOVA};

/** The text field of class components. */
export class QNTextInput extends BaseComponent<QNTextInputProps, {placeholder: boolean}> {
  state = {placeholder: !this.props.value};
  /**
   * A given `inputRef` is used directly, so the parent and the methods below share one ref. It is
   * read once, when the instance is created.
   */
  private readonly field = this.props.inputRef ?? createRef<TextInput>();

  /**
   * A subclass can override this. The result comes last in the style list, so it wins over
   * `style`.
   */
  _getExtraStyle(): object {
    return {};
  }

  focus() {
    this.field.current?.focus();
  }

  isFocused() {
    return this.field.current?.isFocused() ?? false;
  }

  blur() {
    this.field.current?.blur();
  }

  handleChange = (event: TextInputChangeEvent) => {
    this.setStateWrapper({placeholder: !event.nativeEvent.text});
    this.props.onChange?.(event);
  };

  render() {
    // `onChange` is taken out because `handleChange` calls it. The material field gets all props
    // instead, including the parent's own `onChange`.
    const {placeholderStyle, isMaterial, inputRef: _inputRef, style, onChange: _onChange, ...props} = this.props;
    const styles = [base, style, this.state.placeholder && placeholderStyle, this._getExtraStyle()];
    this._fixStyle(styles);

    if (isMaterial) {
      return <MaterialTextField {...this.props} style={styles} allowFontScaling={false} ref={this.field} />;
    }
    return (
      <TextInput
        underlineColorAndroid="transparent"
        {...props}
        style={styles}
        allowFontScaling={false}
        ref={this.field}
        onChange={this.handleChange}
      />
    );
  }
}
