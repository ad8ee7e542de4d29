/*
 * Lists the active taxes of an invoice and leads to the tax editor, either for one of them or for
 * a new tax. The taxes are read from the summary block on each render, so a newly reported block
 * updates the list.
 */
import {StyleSheet, View} from 'react-native';
import {FlowActionSheetHeader} from '../../FlowActionSheetHeader';
import {ListAction} from '../../Select/ListAction';
import {trackAction} from '../../track';
import {useTrackLoad} from '../../useTrackLoad';
import {TaxItem} from '../Taxes/TaxItem';
import {taxesOf} from '../Taxes/taxPlaces';
import {SettingsPage, useInvoiceSettings} from './InvoiceSettings';

const PAGE = 'add_tax_details';

export function InvoiceTax() {
  const {block, goToPage, editTax} = useInvoiceSettings();
  useTrackLoad(PAGE);
  const taxes = taxesOf(block.invoice_summary_block);
  // Inactive places are the free ones. With three places and two active taxes, “Add tax” is shown;
  // with three active, it disappears.
  const active = taxes.filter(tax => tax.active);

  // Leaving out `taxId` opens the editor for a new tax.
  const edit = (action: string, taxId?: string) => {
    trackAction(action, {page: PAGE});
    editTax(taxId);
  };
  return (
    <>
      <FlowActionSheetHeader title="Add tax details" onBack={() => goToPage(SettingsPage.List)} />
      <View style={styles.body}>
        {active.map(tax => (
          <TaxItem key={tax.tax_id} tax={tax} onPressEditTax={() => edit('edit_tax', tax.tax_id)} />
        ))}
      </View>
      {active.length < taxes.length ? <ListAction label="Add tax" onPress={() => edit('add_tax')} /> : null}
      <View style={styles.end} />
    </>
  );
}

const styles = StyleSheet.create({body: {paddingHorizontal: 15}, end: {height: 24}});
