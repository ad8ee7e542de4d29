/*
 * Lets a member type the amount of a payment and passes each valid amount to the caller
 * immediately, so Done only has to close the sheet. The last tab replaces the field with a
 * sentence and has no input.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {filterAmountInput, parseAmount} from '@/core/common/parseAmount';
import {ControlTabs} from '@/src/app/Components/buttons/ControlTabs';
import {PresetTextInput} from '@/src/app/Components/fields/PresetTextInput';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {FlowActionSheet} from '../../FlowActionSheet';

interface PaymentAmountProps {
  title: string;
  value: string;
  /** Called with each valid amount while the member types. */
  onChangeValue(amount: number): void;
  onClose(): void;
}

const TABS = ['Custom', 'Percentage', 'Divide equally'];
/**
 * The index of 'Divide equally' in `TABS`, so it has to change if the tabs are reordered.
 */
const DIVIDE = 2;

export function PaymentAmountActionSheet({title, value, onChangeValue, onClose}: PaymentAmountProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  const [tab, setTab] = useState(0);
  // `value` only fills the field at first. After that the field shows its own text, because
  // half-typed input may not be a valid amount yet.
  const [text, setText] = useState(value);
  const onChangeText = (typed: string) => {
    setText(filterAmountInput(typed));
    // An emptied field counts as 0. Text that can't be parsed gives undefined and isn't reported,
    // so the caller keeps the last valid amount. The comparison with undefined matters, since a
    // plain truth check would also drop 0.
    const amount = typed ? parseAmount(typed) : 0;
    if (amount !== undefined) onChangeValue(amount);
  };

  return (
    <FlowActionSheet actionSheetRef={actionSheetRef} title={title} callbacks={{onDone: close}} onClose={onClose}>
      <ControlTabs values={TABS} selectedIndex={tab} onTabPress={setTab} />
      <View style={styles.value}>
        {tab === DIVIDE ? (
          <PaperText style={Typography.body16}>All payments from this date forward will be divided equally</PaperText>
        ) : (
          <PresetTextInput autoFocus label="Amount" inputMode="decimal" value={text} onChangeText={onChangeText} />
        )}
      </View>
    </FlowActionSheet>
  );
}

const styles = StyleSheet.create({value: {height: 116, paddingTop: 14}});
