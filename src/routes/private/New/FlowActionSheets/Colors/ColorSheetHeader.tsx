/*
 * Draws a header row with a cancel button, a centred title and a save button whose text the caller
 * chooses. It holds no state: both buttons call the caller's callbacks directly, and closing the
 * sheet is up to them.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {TopButton} from '../Controls/TopButton';

interface ColorSheetHeaderProps {
  title: string;
  saveText: string;
  /**
   * When false, the save button is disabled but stays visible. Leaving it out means that saving is
   * allowed.
   */
  canSave?: boolean;
  cancelTestID?: string;
  saveTestID?: string;
  onCancel(): void;
  onSave(): void;
}

export const ColorSheetHeader = ({title, saveText, canSave = true, ...actions}: ColorSheetHeaderProps) => (
  <View style={styles.header}>
    <TopButton color={Colors.GREY._THREE} testID={actions.cancelTestID} onPress={actions.onCancel}>
      CANCEL
    </TopButton>
    <PaperText accessibilityRole="header" style={Typography.title18}>
      {title}
    </PaperText>
    <TopButton disabled={!canSave} testID={actions.saveTestID} onPress={actions.onSave}>
      {saveText}
    </TopButton>
  </View>
);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 48,
    marginHorizontal: 14,
  },
});
