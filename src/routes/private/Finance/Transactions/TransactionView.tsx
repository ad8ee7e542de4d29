/*
 * Draws one transaction as a row of fixed height: title above date and project on the left, amount
 * on the right. The item brings its texts ready, and its `kind` picks the colours. The project
 * name is read from the record during the observer's render, so if it's observable, a new project
 * redraws the row without a new item. A second component draws the same row with shimmering bars
 * for loading.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {NewBrandColors} from '@/constants/NewBrandColors';
import {Shimmer} from '@/src/app/Components/motion/Shimmer';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import type {TransactionItem} from './activityFeedItems';

interface TransactionViewProps {
  item: TransactionItem;
  testID: string;
  /**
   * Gets the whole item, so a list can give the same function to all its rows.
   */
  onPress(item: TransactionItem): void;
}

const {_TWO, _EIGHT} = Colors.GREY;
const titleColors = {pending: _TWO, income: _EIGHT, expense: _EIGHT};
const amountColors = {pending: _TWO, income: Colors.GREEN._ONE, expense: NewBrandColors._OFF_BLACK._ONE};
/**
 * Has no income colour, because `isUnsorted` rules income out before the lookup. TypeScript
 * follows that condition to narrow `kind`, so dropping it would break the type check.
 */
const toDoColors = {pending: _TWO, expense: Colors.BLUE._THREE};

/** A transaction in a list, with its project. Card payments without a project are marked with "No project". */
export const TransactionView = observer(({item, testID, onPress}: TransactionViewProps) => {
  const {record, title, date, amount, kind} = item;
  const projectName = record.project?.name;
  // An empty project name counts as none. The test for the `merchant` key also holds if its value
  // is null, while a record without that key isn't marked.
  const isUnsorted = !projectName && kind !== 'income' && 'merchant' in record;

  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => onPress(item)}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}
      testID={testID}
    >
      <View style={styles.texts}>
        <PaperText numberOfLines={1} style={[Typography.body16, {color: titleColors[kind]}]}>
          {title}
        </PaperText>
        <PaperText numberOfLines={1} style={styles.second}>
          {date}
          {projectName ? ` · ${projectName}` : null}
          {isUnsorted ? ' · ' : null}
          {isUnsorted ? <PaperText style={[styles.toDo, {color: toDoColors[kind]}]}>No project</PaperText> : null}
        </PaperText>
      </View>
      <PaperText style={[styles.amount, {color: amountColors[kind]}]}>{amount}</PaperText>
    </Pressable>
  );
});

/**
 * Shares the row style, so its height is 60 too and the list doesn't jump when real rows replace
 * it.
 */
export const LoadingTransactionView = () => (
  <View style={styles.row}>
    <View style={[styles.texts, styles.bars]}>
      <Shimmer width={140} height={14} />
      <Shimmer width={140} height={14} />
    </View>
    <Shimmer width={60} height={14} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    height: 60,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: Colors.GREY._ONE,
    backgroundColor: Colors.WHITE._ONE,
  },
  pressed: {backgroundColor: Colors.WHITE._THREE},
  texts: {flex: 1, gap: 2},
  bars: {gap: 6},
  second: {...Typography.caption12, color: Colors.GREY._TWO},
  toDo: Typography.emphasis12,
  amount: {...Typography.emphasis16, fontVariant: ['tabular-nums'], textAlign: 'right'},
});
