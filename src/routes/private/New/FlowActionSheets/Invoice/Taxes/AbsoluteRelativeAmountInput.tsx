/*
 * Renders an amount field next to tabs that choose how the amount is calculated. It keeps no
 * state: the parent owns the type and the text, parses the text and supplies the error.
 */
import type {Ref} from 'react';
import {StyleSheet, type TextInput, View} from 'react-native';
import {CalculationTypesArray} from '@/constants/CalculationTypes';
import {StringUtil} from '@/core/StringUtil';
import {ControlTabs} from '@/src/app/Components/buttons/ControlTabs';
import {PaperHelperText} from '@/src/app/Components/fields/PaperHelperText';
import {PresetTextInput} from '@/src/app/Components/fields/PresetTextInput';

/**
 * One of the objects in the array itself, not just its `type` string.
 */
export type CalculationType = (typeof CalculationTypesArray)[number];

interface AbsoluteRelativeAmountInputProps {
  calculationType: CalculationType;
  setCalculationType(type: CalculationType): void;
  /** The typed text. `parsePercentage` or `parseAmount` turns it into a number. */
  amount: string;
  /**
   * Receives text that has already passed through `StringUtil.sanitizeNumber`, so the parent's
   * `amount` can differ from what was typed.
   */
  setAmount(amount: string): void;
  error?: string;
  inputRef?: Ref<TextInput>;
}

/**
 * The selected tab is found with `indexOf`, which compares by identity. A copy of an array element
 * would give -1 and match no tab, so parents must pass an element of `CalculationTypesArray`.
 */
export const AbsoluteRelativeAmountInput = ({
  calculationType,
  setCalculationType,
  amount,
  setAmount,
  error,
  inputRef,
}: AbsoluteRelativeAmountInputProps) => (
  <View style={styles.row}>
    <ControlTabs
      values={CalculationTypesArray.map(({symbol}) => symbol)}
      selectedIndex={CalculationTypesArray.indexOf(calculationType)}
      onTabPress={index => setCalculationType(CalculationTypesArray[index])}
      tabsContainerStyle={styles.tabs}
    />
    <View style={styles.field}>
      <PresetTextInput
        inputRef={inputRef}
        label={calculationType.label}
        value={amount}
        keyboardType="decimal-pad"
        disableErrorView
        error={error}
        onChangeText={text => setAmount(StringUtil.sanitizeNumber(text))}
      />
      <PaperHelperText type="error" style={styles.error}>
        {error}
      </PaperHelperText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  tabs: {width: 110},
  field: {flex: 1},
  /** The error is shown in the gap below the field, so that the content below doesn't move. */
  error: {position: 'absolute', top: '100%', marginTop: -7},
});
