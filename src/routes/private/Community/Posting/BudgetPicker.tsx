/*
 * Lets the member pick one entry of BUDGET. The picker works with plain texts, so the current
 * choice goes in as its text, and a picked text is looked up in BUDGET again before onSelect gets
 * the whole entry.
 */
import {useEffect, useRef} from 'react';
import {StyleSheet} from 'react-native';
import {BUDGET} from '@/constants/DomainConstants/BUDGET';
import {PickerAny, type PickerAnyHandle} from '@/src/app/Components/fields/PickerAny';
import {Typography} from '@/src/app/Components/texts/Typography';
import type {BudgetChoice} from './postDraft';

interface BudgetPickerProps {
  selected?: BudgetChoice;
  onSelect(budget: BudgetChoice): void;
}

/**
 * Exported so that the screen around the panel can keep the same height free below its own
 * content.
 */
export const BUDGET_PICKER_HEIGHT = 272;

const texts = BUDGET.map(({text}) => text);

/** Shown at the bottom of the screen, instead of the keyboard. */
export function BudgetPicker({selected, onSelect}: BudgetPickerProps) {
  const picker = useRef<PickerAnyHandle>(null);
  // The picker opens through its handle, once after mounting, so the parent shows it by mounting
  // this component.
  useEffect(() => picker.current?.show(), []);
  return (
    <PickerAny
      ref={picker}
      pickerData={texts}
      selectedValue={selected?.text}
      pickerTitle="Select budget"
      pickerTitleStyle={Typography.title20}
      pickerToolBarStyle={styles.bar}
      pickerBtnText=""
      pickerCancelBtnText=""
      showDuration={0}
      style={styles.panel}
      onValueChange={([chosen]) => {
        // The lookup takes the first entry with the same text, so the texts in BUDGET have to
        // differ.
        const budget = BUDGET.find(({text}) => text === chosen);
        if (budget) onSelect(budget);
      }}
    />
  );
}

const styles = StyleSheet.create({
  panel: {height: BUDGET_PICKER_HEIGHT},
  bar: {marginTop: 8, borderTopWidth: 0, borderBottomWidth: 0},
});
