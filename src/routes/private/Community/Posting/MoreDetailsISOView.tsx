/*
 * Draws the step in which a member sets the place, the budget and the description of a post. All
 * values and handlers come from useMoreDetailsViewController. The same rows serve new and
 * published posts, and for a published one the handlers explain instead of opening a choice. The
 * budget picker and the keyboard share the bottom of the screen, so focusing the description
 * closes the picker.
 */
import {Pressable, StyleSheet, TextInput, View} from 'react-native';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {Colors} from '@/constants/Colors';
import {KeyboardSpacer} from '@/src/app/Components/screens/KeyboardSpacer';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {BUDGET_PICKER_HEIGHT, BudgetPicker} from './BudgetPicker';
import {type MoreDetailsProps, useMoreDetailsViewController} from './useMoreDetailsViewController';

/**
 * A row needs onPress even when its value is fixed, because the tap is what brings up the
 * explanation.
 */
interface DetailRowProps {
  label: string;
  /**
   * The text to show as it is, which can also be a prompt such as "Select" if nothing has been
   * chosen.
   */
  value: string;
  /** True for a published post. A tap on the row then explains that the value can't be changed. */
  isFixed: boolean;
  onPress(): void;
}

/**
 * A fixed value loses the accent colour that marks a choice, but the row can still be pressed.
 */
const DetailRow = ({label, value, isFixed, onPress}: DetailRowProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({pressed}) => [styles.row, pressed && styles.pressed]}
  >
    <PaperText style={[Typography.title20, styles.bold]}>{label}</PaperText>
    <PaperText numberOfLines={2} style={[Typography.body20, styles.value, !isFixed && styles.choice]}>
      {value}
    </PaperText>
  </Pressable>
);

export function MoreDetailsISOView(props: MoreDetailsProps) {
  // The budget row depends on isPaid, while the picker depends on isBudgetOpen alone. It can't
  // open for unpaid work, since the budget row is what opens it.
  const details = useMoreDetailsViewController(props);
  const {isFixed} = details;

  return (
    <View style={styles.screen}>
      <DetailRow label="Post to" value={details.place} isFixed={isFixed} onPress={details.onPlacePress} />
      {details.isPaid ? (
        <DetailRow label="Budget" value={details.budget} isFixed={isFixed} onPress={details.onBudgetPress} />
      ) : null}
      {details.isBudgetOpen ? (
        <BudgetPicker selected={details.selectBudgetType} onSelect={details.selectBudget} />
      ) : null}
      <TextInput
        ref={details.input}
        multiline
        accessibilityLabel="Description"
        placeholder="E.g. Description, budget and other relevant info"
        placeholderTextColor={Colors.GREY._THREE}
        selectionColor={Colors._ISO_QUILLNEST_OPACITY}
        value={details.description}
        onChangeText={details.setDescription}
        onFocus={details.closeBudget}
        style={[styles.description, details.isBudgetOpen && styles.abovePicker]}
      />
      <KeyboardSpacer />
    </View>
  );
}

/**
 * In the style list of the description, abovePicker comes last, and its bottom margin of 272
 * replaces the 14 from margin. The field then ends above the open picker instead of running behind
 * it.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    minHeight: 62,
    marginHorizontal: 14,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: Colors.GREY._ONE,
  },
  pressed: {opacity: 0.6},
  bold: {fontWeight: 'bold'},
  value: {flex: 1, textAlign: 'right'},
  choice: {color: Colors._QUILLNEST},
  description: {
    flex: 1,
    margin: 14,
    textAlignVertical: 'top',
    fontFamily: FONTS._PROXIMA_NOVA,
    fontSize: 18,
    lineHeight: 26,
    color: Colors.BLACK._TWO,
    outlineStyle: 'none',
  } as object,
  abovePicker: {marginBottom: BUDGET_PICKER_HEIGHT},
});
