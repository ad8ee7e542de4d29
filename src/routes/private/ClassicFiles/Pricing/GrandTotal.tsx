/*
 * Lays out the subtotal, discount, tax and grand total of a file, read from its vendorProposal.
 * Nothing is added up on the screen. If the file can be edited, the discount and tax rows become
 * buttons that hand the file to an edit sheet, and the observer lets the screen follow the amounts
 * when they change.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {editDiscount, editTax} from '@/controllers/ClassicFiles/payableSheets';
import {formatPriceWithCurrency} from '@/core/common/money';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {type PayableScreenProps, payableNames} from './payableNames';
import {usePricingScreen} from './usePricingScreen';

/** Shows how the total of a proposal or an invoice is calculated. All amounts come from the server. */
export const GrandTotal = observer(function GrandTotal({componentId, data}: PayableScreenProps) {
  // Fetched through the function at each render instead of being kept, so the rows and the edit
  // sheets work with the file that getFile returns now.
  const file = data.getFile();
  const prices = file.vendorProposal;
  const canEdit = file.canEdit();
  // A discount of 0 still counts as a discount and gets its row; null or undefined leads to the
  // "Add discount" button, or to nothing if the file can't be edited.
  const hasDiscount = typeof prices?.discount === 'number';
  usePricingScreen(componentId, 'Grand Total Screen View', payableNames(file).screens.GRAND_TOTAL._CLOSE, () =>
    NavigationAdapter.dismissModal(componentId, 'grand total'),
  );

  // The discount has two values: discount is the number that was set and discountAbsolute the
  // amount of money. With a relative discount of 10, the label gets "10%" and the amount comes
  // from discountAbsolute; for other types only the amount shows. Tax follows the same pattern,
  // but its row stays for a member who can edit even at 0, because it is the way to the tax sheet.
  // Others see it only if the tax total isn't 0.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <SumRow label="Subtotal" amount={prices?.subTotal} />
      <View style={styles.line} />
      {hasDiscount ? (
        <SumRow
          label="Discount"
          percentage={prices.discountType === 'relative' ? prices.discount : undefined}
          amount={prices.discountAbsolute}
          onPress={canEdit ? () => editDiscount(file) : undefined}
        />
      ) : canEdit ? (
        <Pressable
          accessibilityRole="button"
          onPress={() => editDiscount(file)}
          style={({pressed}) => [styles.row, styles.add, pressed && styles.pressed]}
        >
          <PaperText style={[Typography.title18, styles.link]}>Add discount</PaperText>
        </Pressable>
      ) : null}
      <View style={styles.line} />
      {canEdit || prices?.primaryTaxTotal ? (
        <SumRow
          label="Tax"
          percentage={prices?.taxType === 'relative' ? prices.tax : undefined}
          amount={prices?.primaryTaxTotal}
          onPress={canEdit ? () => editTax(file) : undefined}
        />
      ) : null}
      <View style={styles.total} />
      <View style={styles.row}>
        <PaperText style={Typography.title18}>Grand total</PaperText>
        <PaperText style={[Typography.display24, styles.amount]}>
          {formatPriceWithCurrency(prices?.totalPrice)}
        </PaperText>
      </View>
    </ScrollView>
  );
});

interface SumRowProps {
  label: string;
  /**
   * Left out or null for a fixed amount. A value of 0 is still shown, as "0%".
   */
  percentage?: number | null;
  amount?: number;
  /** Missing if the member can't change this amount. */
  onPress?(): void;
}

/**
 * The presence of onPress decides everything that makes the row a button: its role, whether it
 * reacts to a press and the blue amount. Passing a function that does nothing would therefore make
 * a plain row look editable.
 */
const SumRow = ({label, percentage, amount, onPress}: SumRowProps) => (
  <Pressable
    accessibilityRole={onPress ? 'button' : undefined}
    disabled={!onPress}
    onPress={onPress}
    style={({pressed}) => [styles.row, pressed && styles.pressed]}
  >
    <PaperText style={Typography.body18}>
      {label}
      {typeof percentage === 'number' ? <PaperText style={styles.quiet}>{`  ${percentage}%`}</PaperText> : null}
    </PaperText>
    <PaperText style={[Typography.body18, styles.amount, onPress && styles.link]}>
      {formatPriceWithCurrency(amount)}
    </PaperText>
  </Pressable>
);

/**
 * The add style must come after row in the style array, since it replaces the justifyContent of
 * row to move the link to the right.
 */
const styles = StyleSheet.create({
  page: {paddingTop: 26, paddingBottom: 32},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 60, paddingHorizontal: 23},
  add: {justifyContent: 'flex-end'},
  pressed: {opacity: 0.6},
  line: {height: 1, marginHorizontal: 15, backgroundColor: Colors.GREY._ONE},
  total: {height: 3, marginHorizontal: 15, backgroundColor: Colors.BLACK._TWO},
  quiet: {color: Colors.GREY._TWO},
  link: {color: Colors.BLUE._THREE},
  amount: {fontVariant: ['tabular-nums']},
});
