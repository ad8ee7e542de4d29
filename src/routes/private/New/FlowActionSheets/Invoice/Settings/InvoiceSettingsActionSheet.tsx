/*
 * Hosts the pages of an invoice's settings in one pager sheet and gives them their data and
 * callbacks through a context. The provider has to surround the pager, because
 * `useInvoiceSettings` throws without it. Pages move among themselves with `goToPage` and
 * `editTax`, while the callbacks that lead to another sheet run first and then close this one.
 */
import {useRef, useState} from 'react';
import type {ReportedBlock} from '@/bridge/PageReports';
import type {PagerHandle} from '@/src/app/Components/pages/Pager';
import {PagerActionSheet} from '@/src/app/Components/sheets/PagerActionSheet';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {showCantDeleteActionSheet} from '../../Messages/showCantDeleteActionSheet';
import {trackAction} from '../../track';
import {InvoiceSettingsContext, SettingsPage} from './InvoiceSettings';
import {InvoiceSettingsList} from './InvoiceSettingsList';
import {InvoiceTax} from './InvoiceTax';
import {StylingSection} from './StylingSection';
import {EditTaxPage, PaymentOptionsPage} from './settingsPages';

/**
 * The position of each page must equal its number in `SettingsPage`, since that number is what the
 * pager receives. `EditTax` is 4, so `EditTaxPage` has to stay fifth.
 */
const pages = [InvoiceSettingsList, InvoiceTax, PaymentOptionsPage, StylingSection, EditTaxPage];

interface InvoiceSettingsActionSheetProps {
  block: ReportedBlock;
  onMove(): void;
  onClose(): void;
  /** The following callbacks choose which sheet opens next. This sheet then closes. */
  onDelete(): void;
  onPressTemplatePicker(): void;
  onPressCustomPadding(): void;
  onPressColorPicker(): void;
}

export function InvoiceSettingsActionSheet({
  block,
  onMove,
  onClose,
  onDelete,
  onPressTemplatePicker,
  onPressCustomPadding,
  onPressColorPicker,
}: InvoiceSettingsActionSheetProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  const pager = useRef<PagerHandle>(null);
  const [taxId, setTaxId] = useState<string>();

  const goToPage = (index: number) => pager.current?.goToPageIndex(index);
  // Wraps a callback so that the next sheet is chosen before this one begins to close.
  const thenClose = (lead: () => void) => () => {
    lead();
    close();
  };
  // With `isDeleteDisabled`, `onDelete` shows a message and leaves this sheet open, because it
  // bypasses `thenClose`.
  const settings = {
    block,
    taxId,
    goToPage,
    // Calling it without an id clears the previous one, so adding a tax doesn't reopen the tax
    // that was edited last.
    editTax(id?: string) {
      setTaxId(id);
      goToPage(SettingsPage.EditTax);
    },
    onClose,
    onDone: close,
    onMove,
    onDelete: block.isDeleteDisabled ? () => showCantDeleteActionSheet({isInvoice: true}) : thenClose(onDelete),
    onPressTemplatePicker: thenClose(() => {
      trackAction('reuse_invoice_from_template', {page: 'invoice_settings_list'});
      onPressTemplatePicker();
    }),
    onPressCustomPadding: thenClose(onPressCustomPadding),
    onPressColorPicker: thenClose(onPressColorPicker),
  };

  return (
    <InvoiceSettingsContext value={settings}>
      <PagerActionSheet
        ref={pager}
        actionSheetRef={actionSheetRef}
        actionSheetProps={{accessibilityLabel: 'Invoice settings'}}
        tabs={pages}
        withOverlay={false}
        onClose={onClose}
      />
    </InvoiceSettingsContext>
  );
}
