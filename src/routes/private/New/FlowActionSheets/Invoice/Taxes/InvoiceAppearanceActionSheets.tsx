/*
 * Shows switches that decide which item details an invoice displays: three fixed columns and one
 * switch for each active tax. Each switch reads its flag from the styles of the column header
 * block and sends the opposite value back to that block. The switches hold no state of their own,
 * so their position follows the reported block.
 */
import {ScrollView, StyleSheet, View} from 'react-native';
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {ReportedBlock} from '@/bridge/PageReports';
import {sendChange} from '@/bridge/sendChange';
import {injectJavaScript} from '@/bridge/WebViewController';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {EInvoiceAppearanceShowHideKeys} from '@/constants/BlockEnums';
import {TestIds} from '@/constants/TestIds';
import {PaperSwitch} from '@/src/app/Components/fields/PaperSwitch';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {ControlWithLabel} from '../../Controls/ControlWithLabel';
import {FlowActionSheet} from '../../FlowActionSheet';
import {TaxItem} from './TaxItem';
import {taxesOf} from './taxPlaces';

const {SHOW_IMAGE, SHOW_QUANTITY_AND_PRICE, SHOW_UNIT} = EInvoiceAppearanceShowHideKeys;

/**
 * `flag` is the name of a key within the header block's `styles`, and also the React key of the
 * row.
 */
const columns = [
  {label: 'Image', flag: SHOW_IMAGE},
  {label: 'Quantity & unit price', flag: SHOW_QUANTITY_AND_PRICE},
  {label: 'Unit', flag: SHOW_UNIT},
];

interface InvoiceAppearanceActionSheetsProps {
  block: ReportedBlock;
  onClose(): void;
}

export function InvoiceAppearanceActionSheets({block, onClose}: InvoiceAppearanceActionSheetsProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  const head: ReportedBlock = block.invoice_column_header_block;

  // Builds the switch for one flag. The test id takes the label without its whitespace, so
  // “Quantity & unit price” ends it as “Quantity&unitprice”.
  const toggle = (flag: string, label: string) => {
    // A flag that was never set counts as hidden, so the first press sends `true`.
    const isShown = !!head.styles?.[flag];
    const change = {[`styles.${flag}`]: !isShown};
    const onValueChange = () => sendChange(head, change, FlowBuilderCommands.updateInvoiceAppearanceColumnsBlock);
    const testID = `${TestIds.FLOW.BUILDER.INVOICE.DISPLAY._SHOW_HIDE}${label.replace(/\s/g, '')}`;
    return <PaperSwitch accessibilityLabel={label} value={isShown} onValueChange={onValueChange} testID={testID} />;
  };
  // Runs once the sheet reports that it has closed, and unselects the block in the web view before
  // telling the parent. The tax flags above depend on the position in the full list, which is why
  // inactive taxes are skipped while mapping and not filtered out first: if only the first and
  // third are active, their flags are `show_tax_1` and `show_tax_3`.
  const onClosed = () => {
    injectJavaScript(FlowBuilderCommands.unselectBlock());
    onClose();
  };
  return (
    <FlowActionSheet
      actionSheetRef={actionSheetRef}
      title="Show/hide Items info"
      callbacks={{onDone: close}}
      useScrollView={false}
      onClose={onClosed}
    >
      <ScrollView style={styles.list}>
        {columns.map(({label, flag}) => (
          <ControlWithLabel key={flag} label={label}>
            {toggle(flag, label)}
          </ControlWithLabel>
        ))}
        {taxesOf(block.invoice_summary_block).map((tax, index) =>
          tax.active ? (
            <View key={tax.tax_id} style={styles.tax}>
              <TaxItem tax={tax} />
              {toggle(`show_tax_${index + 1}`, tax.label || 'Tax')}
            </View>
          ) : null,
        )}
      </ScrollView>
    </FlowActionSheet>
  );
}

/**
 * The list has a fixed height and scrolls inside it. A screen height of 800 gives 304 - 60 = 244.
 */
const styles = StyleSheet.create({
  list: {height: Math.floor(SCREEN._HEIGHT * 0.38) - 60},
  tax: {flexDirection: 'row', alignItems: 'center', gap: 12},
});
