import {debounce} from 'es-toolkit/function/debounce';
import {useEffect, useMemo, useState} from 'react';
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import {SmartFieldWebActions} from '@/bridge/SmartFieldWebActions';
import {injectJavaScript} from '@/bridge/WebViewController';
import {showSmartFieldPicker} from '@/controllers/SmartFiles/showSmartFieldPicker';
import {
  choicesOf,
  createdChanges,
  customChoice,
  customChoiceOf,
  type FieldChange,
  pickedChanges,
  type SmartField,
  type SmartFieldEntry,
  shownField,
} from './smartFields';

const PAUSE_MS = 400;

const stateOf = (field: SmartField) => ({
  field,
  ...shownField(field),
  fillType: field.fill_type,
  custom: customChoiceOf(field) as SmartFieldEntry | undefined,
});

/** The field under the sheet. Another one may be tapped meanwhile, and takes its place. */
export function useSmartField(field: SmartField) {
  const [state, setState] = useState(() => stateOf(field));
  if (state.field !== field) setState({...stateOf(field), custom: customChoiceOf(field) ?? state.custom});
  const set = (changes: Partial<typeof state>) => setState(current => ({...current, ...changes}));

  // biome-ignore lint/correctness/useExhaustiveDependencies: each tapped field has opened the page's keyboard
  useEffect(() => injectJavaScript(FlowBuilderCommands.dismissKeyboard()), [field]);

  const {send, sendValue} = useMemo(() => {
    const send = (changes: FieldChange[]) =>
      injectJavaScript(SmartFieldWebActions.updateSmartField(field.blockId, field.field_id, changes));
    const sendValue = (newValue: string) => send([{paramName: 'default_value', newValue}]);
    return {send, sendValue: debounce(sendValue, PAUSE_MS)};
  }, [field]);

  return {
    ...state,
    chooseField: () =>
      showSmartFieldPicker({
        smartFields: [...choicesOf(field), ...(state.custom ? [state.custom] : [])],
        onPressItem(entry: SmartFieldEntry) {
          set({name: entry.label ?? '', value: entry.value ?? ''});
          if (entry.category === 'custom') set({custom: customChoice(entry)});
          send(pickedChanges(entry));
        },
        onCreate(label) {
          set({name: label, value: '', custom: {label, name: label, category: 'custom'}});
          send(createdChanges(label));
        },
      }),
    onChangeValue(value: string) {
      set({value, custom: state.custom && state.name === state.custom.label ? {...state.custom, value} : state.custom});
      sendValue(value);
    },
    onChangeFillType(fillType: string) {
      set({fillType});
      send([{paramName: 'fill_type', newValue: fillType}]);
    },
  };
}
