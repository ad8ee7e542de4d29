/*
 * Shows a receipt sheet for a payment as a column of labels and values. The title, the ID and the
 * close callback come from the caller, while the rows are the same for every payment.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PagesActionSheet} from '@/src/app/Components/sheets/PagesActionSheet';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {PaymentId, type PaymentSheetProps} from './PaymentOptionsActionSheet';
import {usePageSheet} from './usePageSheet';

/** Example data: payments that aren't part of a file have no receipt of their own. */
const EXAMPLE = {
  'Paid via': 'Check',
  'Charge date': 'Jul 12, 2021',
  'Paid by': 'Manual',
  Total: '$1,830.00',
  Net: '$1,830.00',
};

/**
 * Rows appear in the order in which EXAMPLE is written, since `Object.entries` keeps the order of
 * such text keys. Labels are unique as object keys, so they can serve as React keys too.
 */
export const PaymentReceiptActionSheet = ({componentId, data}: PaymentSheetProps) => (
  <PagesActionSheet {...usePageSheet(componentId, data).sheetProps} title={`${data.title} receipt`}>
    <PaymentId id={data.payment.id} />
    <View style={styles.rows}>
      {Object.entries(EXAMPLE).map(([label, value]) => (
        <View key={label} style={styles.row}>
          <PaperText style={[Typography.body16, styles.label]}>{label}</PaperText>
          <PaperText style={[Typography.body16, styles.value]}>{value}</PaperText>
        </View>
      ))}
    </View>
  </PagesActionSheet>
);

/**
 * The label takes one third of the width and the value two thirds, which lines up the values of
 * all rows.
 */
const styles = StyleSheet.create({
  rows: {paddingHorizontal: 14, paddingVertical: 20, gap: 14},
  row: {flexDirection: 'row'},
  label: {flex: 1, color: Colors.GREY._TWO},
  value: {flex: 2},
});
