import {debounce} from 'es-toolkit/function/debounce';
import {useEffect, useMemo, useState} from 'react';
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import {SmartFieldWebActions} from '@/bridge/SmartFieldWebActions';
import {injectJavaScript} from '@/bridge/WebViewController';
import {showSmartFieldPicker} from '@/controllers/SmartFiles/showSmartFieldPicker';
import {useSentChanges} from '../../useSentChanges';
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

interface Shown {
  name: string;
  value: string;
  fillType?: string;
}

/** While the sheet is open, the member may tap another field, which then replaces this one. */
export function useSmartField(field: SmartField) {
  const [sent, addSent] = useSentChanges<Partial<Shown> & {field: SmartField}>();
  const ofThisField = sent.filter(change => change.field === field);
  const shown: Shown = Object.assign({...shownField(field), fillType: field.fill_type}, ...ofThisField);

  // The text that is being typed and the name of a custom field are kept here, because the changes in `sent` disappear
  // when the web page rejects them.
  const [own, setOwn] = useState<{field?: SmartField; typed?: string; custom?: SmartFieldEntry}>({});
  if (own.field !== field) setOwn({field, custom: customChoiceOf(field) ?? own.custom});
  const {typed, custom} = own;

  // biome-ignore lint/correctness/useExhaustiveDependencies: each tap on a field opens the keyboard in the web page
  useEffect(() => injectJavaScript(FlowBuilderCommands.dismissKeyboard()), [field]);

  const {send, sendValue} = useMemo(() => {
    const send = (changes: FieldChange[], shows: Partial<Shown>) => {
      addSent({field, ...shows});
      injectJavaScript(SmartFieldWebActions.updateSmartField(field.blockId, field.field_id, changes));
    };
    const sendValue = (value: string) => send([{paramName: 'default_value', newValue: value}], {value});
    return {send, sendValue: debounce(sendValue, PAUSE_MS)};
  }, [field, addSent]);

  return {
    ...shown,
    value: typed ?? shown.value,
    chooseField: () =>
      showSmartFieldPicker({
        smartFields: [...choicesOf(field), ...(custom ? [custom] : [])],
        onPressItem(entry: SmartFieldEntry) {
          setOwn({field, custom: entry.category === 'custom' ? customChoice(entry) : custom});
          send(pickedChanges(entry), {name: entry.label ?? '', value: entry.value ?? ''});
        },
        onCreate(label) {
          setOwn({field, custom: {label, name: label, category: 'custom'}});
          send(createdChanges(label), {name: label, value: ''});
        },
      }),
    onChangeValue(value: string) {
      setOwn({field, typed: value, custom: custom && shown.name === custom.label ? {...custom, value} : custom});
      sendValue(value);
    },
    onChangeFillType: (fillType: string) => send([{paramName: 'fill_type', newValue: fillType}], {fillType}),
  };
}
