/*
 * Draws one line of the reorder screen, either a package or an item inside one, with its title and
 * price. The type sets the text style, height and indent, and `row` connects the handle to the
 * list that the line is dragged in.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {ReorderListItemType} from '@/constants/InvoiceEnums';
import {TestIds} from '@/constants/TestIds';
import {DragHandle} from '@/src/app/Components/lists/DragHandle';
import type {DragRow} from '@/src/app/Components/lists/DragList';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import type {InvoiceLine} from './reorderLines';

interface ReorderListItemProps {
  type: ReorderListItemType;
  item: InvoiceLine;
  /**
   * Passed for items inside a package. A lifted package gets its shadow from the Section around
   * it, which also covers its items.
   */
  isActive?: boolean;
  /** Without this, the line can't be dragged, and has no handle. */
  row?: DragRow;
}

/**
 * The start of the handle's test id. The title follows without whitespace, so 'Deep clean' adds
 * 'Deepclean'.
 */
const {REORDER_DRAG_BUTTON} = TestIds.FLOW.BUILDER.INVOICE;

export function ReorderListItem({type, item, isActive, row}: ReorderListItemProps) {
  const isPackage = type === ReorderListItemType.Package;
  const text = isPackage ? Typography.emphasis16 : Typography.body14;
  return (
    <View style={[styles.row, isPackage ? styles.package : styles.subItem, isActive && styles.lifted]}>
      {row ? (
        <DragHandle name={item.title} row={row} testID={`${REORDER_DRAG_BUTTON}${item.title.replace(/\s/g, '')}`} />
      ) : (
        <View style={styles.handle} />
      )}
      <PaperText numberOfLines={1} style={[text, styles.title]}>
        {item.title}
      </PaperText>
      <PaperText style={text}>${item.price}</PaperText>
    </View>
  );
}

/**
 * A line without a handle gets an empty view 44 wide instead, which keeps its title from sliding
 * to the left. Items start at 28 and packages at 4, an indent of 24.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingRight: 14,
    backgroundColor: Colors.WHITE._ONE,
    userSelect: 'none',
  },
  package: {height: 54, paddingLeft: 4},
  subItem: {height: 50, paddingLeft: 28},
  lifted: {boxShadow: `0 4px 12px ${Colors.BLACK.SHADOW._FIVE}`},
  handle: {width: 44},
  title: {flex: 1},
});
