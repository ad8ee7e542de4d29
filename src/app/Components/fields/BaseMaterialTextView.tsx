/*
 * Keeps the text of a form field in its own state and shows it in a `MaterialTextField`. A change
 * goes to the parent first, then through the element's validation, and the text and its error are
 * stored together. An optional event reports when the field switches between valid and invalid.
 * Subclasses adjust the field by overriding the methods for the label, the extra props and the
 * base color.
 */
import {createRef} from 'react';
import {StyleSheet, type TextInput} from 'react-native';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {Colors} from '@/constants/Colors';
import {AppEventBus} from '@/core/AppEventBus';
import type {EventOf} from '@/core/AppEvents';
import {BaseEditView, type EditViewProps, type FormElement} from '@/src/app/Components/fields/BaseEditView';
import {MaterialTextField, type MaterialTextFieldProps} from '@/src/app/Components/fields/MaterialTextField';

interface MaterialTextViewProps extends EditViewProps, Omit<MaterialTextFieldProps, 'onChangeText' | 'value' | 'ref'> {
  onChangeText(element: FormElement, text: string): void;
  /** Emitted with `{id, newStatus}` when the field becomes invalid, and when it becomes valid again. */
  errorEvent?: EventOf<{id: string; newStatus: boolean}>;
}

interface MaterialTextViewState {
  text: string;
  error?: string;
}

/** A text field of a form, checked while the member types. */
export class BaseMaterialTextView<Props extends MaterialTextViewProps = MaterialTextViewProps> extends BaseEditView<
  Props,
  MaterialTextViewState
> {
  /**
   * The element supplies just the initial text. After that the field shows the state, so a new
   * `element.text` alone doesn't change what the member sees.
   */
  state: MaterialTextViewState = {text: this.props.element.text ?? ''};
  private readonly field = createRef<TextInput>();

  _getLabel() {
    const {titleObj, isMandatory} = this._getElementObj();
    return `${titleObj?.text ?? ''}${isMandatory ? '*' : ''}`;
  }

  /**
   * Defaults from a subclass. They are spread first in `render`, so the view's own props win over
   * them, and the props set after the spread win over both.
   */
  _getExtraProps(): Partial<MaterialTextFieldProps> {
    return {};
  }

  _getBaseColor(): string {
    return Colors.GREY._THREE;
  }

  focus() {
    this.field.current?.focus();
  }

  _onChangeText = (text: string) => {
    const element = this._getElementObj();
    this.props.onChangeText(element, text);
    this.setStateWrapper({text, error: this.check(text)});
  };

  /**
   * Returns the error to store, or undefined if the text is valid or the element has no
   * validation.
   */
  private check(text: string) {
    const {id, validation} = this._getElementObj();
    if (!validation) return undefined;
    const error = validation.validate(text) ? undefined : validation.errorText;
    const {errorEvent} = this.props;
    // Compares whether there is an error, not its text, so further typing in an invalid field
    // emits nothing. This needs the old error in the state, so the check has to run before the new
    // one is stored. From valid to invalid, `newStatus` is true.
    if (errorEvent && !error !== !this.state.error) void AppEventBus.asyncEmit(errorEvent, {id, newStatus: !!error});
    return error;
  }

  render() {
    // `errorEvent` is taken out so that it doesn't reach the text field. The rest still contains
    // the parent's `onChangeText`, which expects the element first, so the view's own handler has
    // to come after the spread.
    const {element, errorEvent: _errorEvent, autoCapitalize = 'sentences', ...props} = this.props;
    return (
      <MaterialTextField
        {...this._getExtraProps()}
        style={styles.text}
        {...props}
        ref={this.field}
        label={this._getLabel()}
        value={this.state.text}
        error={this.state.error || element.error}
        autoCapitalize={autoCapitalize}
        autoFocus={false}
        titleTextStyle={styles.error}
        labelTextStyle={styles.label}
        tintColor={Colors._QUILLNEST}
        errorColor={Colors._QUILLNEST_RED}
        baseColor={this._getBaseColor()}
        onChangeText={this._onChangeText}
      />
    );
  }
}

const face = {fontFamily: FONTS.PROXIMA_NOVA._REGULAR};

const styles = StyleSheet.create({
  text: {...face, paddingBottom: 0},
  error: {...face, fontSize: 14},
  label: {...face, fontSize: 12, lineHeight: 18},
});
