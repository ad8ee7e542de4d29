import type {ReportedBlock} from '@/bridge/PageReports';
import {UltraActionSheet} from '@/src/app/Components/sheets/UltraActionSheet';
import {useOverlaySheet} from '../../useOverlaySheet';
import {TaxEditor} from './TaxEditor';
import type {TaxPlace} from './taxPlaces';

interface EditTaxProps {
  componentId: string;
  data: {
    /** The invoice's summary. */
    block: ReportedBlock;
    /** Undefined for a new tax. */
    selectedTax?: TaxPlace;
    isFromSummary?: boolean;
    /** The id of the invoice item, if the editor was opened from the item's taxes. */
    blockId?: string;
  };
}

export function InvoiceSummaryEditTaxActionSheet({componentId, data}: EditTaxProps) {
  const {block, selectedTax, isFromSummary, blockId} = data;
  const {sheetProps, close} = useOverlaySheet(componentId);
  return (
    <UltraActionSheet {...sheetProps} accessibilityLabel="Edit Tax">
      <TaxEditor
        invoiceSummaryBlock={block}
        taxId={selectedTax?.tax_id}
        blockId={blockId}
        isFromSummary={isFromSummary}
        onSave={close}
        onBack={close}
      />
    </UltraActionSheet>
  );
}
