/*
 * Draws the sheet for one finance record: the details at the top, a row to open or choose its
 * project, and rows of further facts. The view controller hook turns the record into display
 * values and press handlers, and the component lays them out.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {NewBrandColors} from '@/constants/NewBrandColors';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {TransactionDetails} from './TransactionDetails';
import type {FinanceRecord} from './transactionFacts';
import {useTransactionDetailsSheetViewController} from './useTransactionDetailsSheetViewController';

interface TransactionDetailsSheetProps {
  componentId: string;
  /**
   * The record as it was when the sheet was opened. The hook looks for a stored record with the
   * same ID and prefers that one.
   */
  item: FinanceRecord;
}

export const TransactionDetailsSheet = observer(({componentId, item}: TransactionDetailsSheetProps) => {
  // The hook runs while the observer renders, so a change to an observable that it reads there
  // draws the sheet again.
  const {date, amountInCents, currency, isExpense, expenseDetails, category, projectName, additionalInfo, ...actions} =
    useTransactionDetailsSheetViewController(componentId, item);
  // `onShowProjectPress` can be undefined. The left half then stays visible as a plain label,
  // disabled and without icon or button role.
  const {onShowProjectPress, onSelectProjectPress} = actions;

  // `expenseDetails` is undefined for records not paid by card, and spreading undefined adds no
  // props, so the card lines disappear. The fact rows use their title as key, so two facts must
  // not share a title.
  return (
    <ScrollView>
      <TransactionDetails
        {...{date, amountInCents, currency, isExpense, category}}
        {...expenseDetails}
        containerStyle={styles.head}
      />

      <View style={styles.row}>
        <Pressable
          accessibilityRole={onShowProjectPress && 'button'}
          disabled={!onShowProjectPress}
          onPress={onShowProjectPress}
          style={({pressed}) => [styles.part, pressed && styles.pressed]}
        >
          <PaperText style={Typography.body16}>Project</PaperText>
          {onShowProjectPress ? <Icon name="external-16" size={16} color={Colors.GREY._EIGHT} /> : null}
        </Pressable>
        <Pressable
          accessibilityRole="button"
          onPress={onSelectProjectPress}
          style={({pressed}) => [styles.part, styles.project, pressed && styles.pressed]}
        >
          <PaperText numberOfLines={1} style={[Typography.emphasis16, styles.name, !projectName && styles.toDo]}>
            {projectName || 'Select a project'}
          </PaperText>
          <Icon name="chevron-down-16" size={16} color={NewBrandColors._OFF_BLACK._ONE} />
        </Pressable>
      </View>

      {additionalInfo.map(({title, text}) => (
        <View key={title} style={[styles.row, styles.fact]}>
          <PaperText style={Typography.body16}>{title}</PaperText>
          <PaperText numberOfLines={1} style={[Typography.emphasis16, styles.text]}>
            {text}
          </PaperText>
        </View>
      ))}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  head: {paddingTop: 20, paddingBottom: 32, paddingHorizontal: 16},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16, marginHorizontal: 16},
  part: {flexDirection: 'row', alignItems: 'center', gap: 8, height: 54},
  project: {flexShrink: 1},
  pressed: {opacity: 0.6},
  name: {flexShrink: 1},
  toDo: {color: Colors.BLUE._THREE},
  fact: {height: 52, borderTopWidth: 1, borderColor: Colors.GREY._ONE},
  text: {flexShrink: 1, textAlign: 'right'},
});
