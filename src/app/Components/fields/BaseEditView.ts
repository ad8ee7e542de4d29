import {BaseComponent} from '@/src/app/Components/screens/BaseComponent';

export interface FormElement {
  id: string;
  text?: string;
  /** The label. */
  titleObj?: {text: string};
  isMandatory?: boolean;
  validation?: {validate(text: string): boolean; errorText: string};
  /** An error from the form. If the view has its own error, it shows that instead. */
  error?: string;
}

export interface EditViewProps<Element extends FormElement = FormElement> {
  element: Element;
}

export class BaseEditView<
  Props extends EditViewProps = EditViewProps,
  State extends object = object,
> extends BaseComponent<Props, State> {
  _getElementObj(): Props['element'] {
    return this.props.element;
  }
}
