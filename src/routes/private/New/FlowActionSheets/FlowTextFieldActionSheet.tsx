/*
 * A sheet with a single text field, whose value the parent holds. Typed text goes through the mask
 * for `inputType` before `onChangeText` hands it to the parent, so what comes back as `value` is
 * the masked text. Done and Back are passed on to the surrounding sheet as callbacks.
 */
import {type ComponentProps, useRef} from 'react';
import {StyleSheet, type TextInput, View} from 'react-native';
import {maskDataByInputType} from '@/core/smartFiles/maskDataByInputType';
import {PresetTextInput} from '@/src/app/Components/fields/PresetTextInput';
import {useAutoFocus} from '@/src/app/Components/fields/useAutoFocus';
import type {ActionSheetRef} from '@/src/app/Components/sheets/useUltraActionSheet';
import {FlowActionSheet} from './FlowActionSheet';

interface FlowTextFieldActionSheetProps {
  actionSheetRef: ActionSheetRef;
  title: string;
  label: string;
  value: string;
  onChangeText?(text: string): void;
  onDone?(): void;
  onBack?(): void;
  onClose?(): void;
  keyboardType?: ComponentProps<typeof PresetTextInput>['keyboardType'];
  /** A value of `INPUT_TYPES`. */
  inputType?: string;
}

/**
 * `label`, `value` and `keyboardType` aren't named here, so they stay in `field` and go straight
 * to the input. A prop added to the interface but not picked out here would reach the input too.
 */
export function FlowTextFieldActionSheet({
  actionSheetRef,
  title,
  onChangeText,
  onDone,
  onBack,
  onClose,
  inputType,
  ...field
}: FlowTextFieldActionSheetProps) {
  const input = useRef<TextInput>(null);
  useAutoFocus(input);
  return (
    <FlowActionSheet actionSheetRef={actionSheetRef} title={title} onClose={onClose} callbacks={{onDone, onBack}}>
      <View style={styles.body}>
        <PresetTextInput
          {...field}
          inputRef={input}
          onChangeText={text => onChangeText?.(maskDataByInputType(inputType, text))}
        />
      </View>
    </FlowActionSheet>
  );
}

const styles = StyleSheet.create({body: {paddingBottom: 50}});
