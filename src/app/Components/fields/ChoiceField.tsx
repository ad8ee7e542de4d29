/*
 * Shows the selected value in a field that opens a list of options when tapped. It keeps no
 * selection of its own: a choice goes to `onChange`, and the field changes once the parent passes
 * the new `value`.
 */
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {ClickableTextInput} from '@/src/app/Components/fields/ClickableTextInput';

interface ChoiceFieldProps<Value> {
  /** The name of the page in analytics. */
  page: string;
  label: string;
  values: readonly Value[];
  labelOf(value: Value): string;
  value: Value;
  onChange(value: Value): void;
}

export function ChoiceField<Value>({page, label, values, labelOf, value, onChange}: ChoiceFieldProps<Value>) {
  const choose = () =>
    void ActionSheetPresenter.showListPicker({
      title: label,
      analytics: {eventName: page, pageName: label},
      // Options are compared by identity, so if they are objects, `value` must be one of the
      // instances in `values`, or no option is marked.
      getData: () =>
        values.map(option => ({
          title: labelOf(option),
          isSelected: option === value,
          opensNothing: true,
          callBack: () => onChange(option),
        })),
    });
  return (
    <ClickableTextInput label={label} value={labelOf(value)} icon="chevron-down" disableErrorView onPress={choose} />
  );
}
