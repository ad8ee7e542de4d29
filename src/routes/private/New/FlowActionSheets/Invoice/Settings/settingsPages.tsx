/*
 * Adapts the payment options and the tax editor to the settings pager by turning the context into
 * props. The tax editor returns to the list of taxes after saving as well as on going back.
 */
import {PaymentOptions} from '../Payment/PaymentOptions';
import {TaxEditor} from '../Taxes/TaxEditor';
import {SettingsPage, useInvoiceSettings} from './InvoiceSettings';

export function PaymentOptionsPage() {
  const {block, goToPage, onClose} = useInvoiceSettings();
  return <PaymentOptions block={block} onBack={() => goToPage(SettingsPage.List)} onClose={onClose} />;
}

export function EditTaxPage() {
  const {block, taxId, goToPage} = useInvoiceSettings();
  const goToTaxes = () => goToPage(SettingsPage.Taxes);
  return (
    <TaxEditor invoiceSummaryBlock={block.invoice_summary_block} taxId={taxId} onSave={goToTaxes} onBack={goToTaxes} />
  );
}
