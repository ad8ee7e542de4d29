/*
 * A sheet that switches the invoice's taxes on or off for one item. Two flags are at work: the tax
 * in the invoice summary must be active for its row to appear, and the item's own flag sets the
 * switch. Switching keeps the new value locally and reports it through `updateServiceTaxes`. The
 * edit button opens another overlay for the tax itself.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import type {ReportedBlock} from '@/bridge/PageReports';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {PaperSwitch} from '@/src/app/Components/fields/PaperSwitch';
import {Icon} from '@/src/app/Components/images/Icon';
import {UltraActionSheet} from '@/src/app/Components/sheets/UltraActionSheet';
import {Header} from '@/src/app/Components/texts/Header';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {useOverlaySheet} from '../../useOverlaySheet';
import {useSentChanges} from '../../useSentChanges';

interface ItemTax {
  /** Its last character is the number of the invoice's tax. */
  tax_id: string;
  /**
   * May be empty, and the row then reads 'Tax'. The test id takes the label without whitespace, so
   * 'Sales tax' gives 'Salestax'.
   */
  label: string;
  /**
   * Whether this item carries the tax when the sheet opens. It doesn't say whether the invoice
   * uses the tax.
   */
  active: boolean;
}

interface InvoiceServiceTaxesProps {
  componentId: string;
  data: {
    /** The id of the invoice item. */
    blockId: string;
    taxes: readonly ItemTax[];
    invoiceSummaryBlock: ReportedBlock;
    updateServiceTaxes(blockId: string, taxId: string, value: boolean): void;
  };
}

/** Each change is sent to the web page at once. */
export function InvoiceServiceTaxes({componentId, data}: InvoiceServiceTaxesProps) {
  const {blockId, taxes, invoiceSummaryBlock: block, updateServiceTaxes} = data;
  const {sheetProps, answer} = useOverlaySheet(componentId);
  const [switched, addSwitched] = useSentChanges<{[taxId: string]: boolean}>();
  // The item's flags come first and the switched values are laid over them in order, so the latest
  // one wins: `{a: true}` followed by `{a: false}` gives false. The target is the new object from
  // `fromEntries`, so `taxes` isn't changed.
  const isDue = Object.assign(Object.fromEntries(taxes.map(({tax_id, active}) => [tax_id, active])), ...switched);

  // Finds the invoice's own entry for an item's tax: an id that ends in '2' leads to `tax_2`. One
  // character is read, so the number must have a single digit. If there is no such entry, the
  // result is undefined and the row is filtered out.
  const taxOf = ({tax_id}: ItemTax) => block.invoice_summary[`tax_${tax_id.at(-1)}`];
  // Flips the merged value and ignores the one the switch reports. The local copy makes the switch
  // show the new value without waiting for new `data`.
  const toggle = ({tax_id}: ItemTax) => {
    const value = !isDue[tax_id];
    addSwitched({[tax_id]: value});
    updateServiceTaxes(blockId, tax_id, value);
  };
  // Returns a press handler for one row. The overlay gets the invoice's entry for the tax and not
  // the item's, along with the id of the item it was opened from.
  const edit = (tax: ItemTax) =>
    answer(() => {
      const screen = PrivateRoutes.InvoiceSummaryEditTaxActionSheet;
      void ActionSheetPresenter.showActionSheetOverlay({screen}, {block, selectedTax: taxOf(tax), blockId});
    });

  return (
    <UltraActionSheet {...sheetProps} accessibilityLabel="Apply taxes">
      <View style={styles.body}>
        <Header>Apply taxes</Header>
        {taxes
          .filter(tax => taxOf(tax)?.active)
          .map(tax => (
            <View key={tax.tax_id} style={styles.row}>
              <PaperText numberOfLines={1} style={[Typography.body18, styles.label]}>
                {tax.label || 'Tax'}
              </PaperText>
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={`Edit ${tax.label || 'tax'}`}
                onPress={edit(tax)}
                style={({pressed}) => [styles.edit, pressed && styles.pressed]}
              >
                <Icon name="edit" color={Colors.GREY._TWO} />
              </Pressable>
              <PaperSwitch
                accessibilityLabel={tax.label || 'Tax'}
                value={isDue[tax.tax_id]}
                onValueChange={() => toggle(tax)}
                style={styles.switch}
                testID={`${TestIds.FLOW.BUILDER.INVOICE.DISPLAY._APPLY_TAX}${tax.label.replace(/\s/g, '')}`}
              />
            </View>
          ))}
      </View>
    </UltraActionSheet>
  );
}

/**
 * The label can shrink, so a long one is cut off before it pushes out the buttons. The automatic
 * margin moves the switch to the right edge, while the edit button stays next to the label.
 */
const styles = StyleSheet.create({
  body: {paddingHorizontal: 14, paddingBottom: 24},
  row: {flexDirection: 'row', alignItems: 'center', minHeight: 52},
  label: {flexShrink: 1},
  edit: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
  pressed: {opacity: 0.6},
  switch: {marginLeft: 'auto'},
});
