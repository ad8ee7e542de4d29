import {BaseComponent} from '@/src/app/Components/screens/BaseComponent';

/** One field of a form, as the form describes it. */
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

/** The base of the views that edit an element of a form. */
export class BaseEditView<
  Props extends EditViewProps = EditViewProps,
  State extends object = object,
> extends BaseComponent<Props, State> {
  _getElementObj(): Props['element'] {
    return this.props.element;
  }
}
