import {ScrollView, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {BUDGET} from '@/constants/DomainConstants/BUDGET';
import {ChoiceRow} from '@/src/app/Components/lists/ChoiceRow';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import type {BudgetChoice} from './postDraft';

interface BudgetPickerProps {
  selected?: BudgetChoice;
  onSelect(budget: BudgetChoice): void;
}

/** Takes the place of the keyboard. */
export const BudgetPicker = ({selected, onSelect}: BudgetPickerProps) => (
  <View style={styles.panel}>
    <PaperText accessibilityRole="header" style={[Typography.title20, styles.title]}>
      Select budget
    </PaperText>
    <ScrollView accessibilityRole="radiogroup">
      {BUDGET.map(budget => (
        <ChoiceRow
          key={budget.text}
          isSelected={budget.text === selected?.text}
          onPress={() => onSelect(budget)}
          style={styles.row}
        >
          <PaperText style={Typography.body18}>{budget.text}</PaperText>
        </ChoiceRow>
      ))}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  panel: {height: 300, backgroundColor: Colors.WHITE._THREE},
  title: {paddingTop: 16, paddingBottom: 8, textAlign: 'center'},
  row: {justifyContent: 'space-between'},
});
