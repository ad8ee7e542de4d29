/*
 * Offers a single or a recurring invoice as two rows of a sheet, and passes a press on either
 * straight to the caller's callback.
 */
import {PagesActionSheet} from '@/src/app/Components/sheets/PagesActionSheet';
import {SheetRow} from '@/src/app/Components/sheets/SheetRow';
import {type PageSheetData, usePageSheet} from './usePageSheet';

interface StartFromBlankProps {
  componentId: string;
  /**
   * Both callbacks are handed on detached from `data`, so they can't rely on `this`.
   */
  data: PageSheetData & {onCreateSingleInvoice(): void; onCreateRecurringInvoice(): void};
}

/** The caller has to close the sheet. */
export function StartFromBlankInvoiceActionSheet({componentId, data}: StartFromBlankProps) {
  // Only the sheet props are taken from the hook. Their `onClose` calls the one in `data`, if
  // there is one, with this sheet's component ID.
  const {sheetProps} = usePageSheet(componentId, data);
  return (
    <PagesActionSheet {...sheetProps} title={data.title}>
      <SheetRow
        item={{
          title: 'Single invoice',
          icon: 'invoice',
          extraTextBelow: 'An invoice billed in one or more custom amounts and time intervals',
        }}
        onPress={data.onCreateSingleInvoice}
      />
      <SheetRow
        item={{
          title: 'Recurring invoice',
          icon: 'repeat',
          extraTextBelow: 'A repeating invoice with a set amount sent at regular intervals',
        }}
        onPress={data.onCreateRecurringInvoice}
      />
    </PagesActionSheet>
  );
}
