/*
 * Draws one automation as a choice row with its title, marked as selected when it is the connected
 * one.
 */
import {StyleSheet} from 'react-native';
import {ChoiceRow} from '@/src/app/Components/lists/ChoiceRow';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface LeadFormsAutomationsListItemProps {
  title: string;
  isConnected: boolean;
  onPress(): void;
}

export const LeadFormsAutomationsListItem = ({title, isConnected, onPress}: LeadFormsAutomationsListItemProps) => (
  <ChoiceRow isSelected={isConnected} onPress={onPress} style={styles.row}>
    <PaperText style={[Typography.body18, styles.title]}>{title}</PaperText>
  </ChoiceRow>
);

/**
 * The margin of -20 cancels the sheet's side padding of 20, and the row's own 20 brings the title
 * back in line.
 */
const styles = StyleSheet.create({
  row: {marginHorizontal: -20, paddingHorizontal: 20}, // as wide as the sheet
  title: {flex: 1},
});
