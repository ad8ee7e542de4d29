import {createContext, useContext} from 'react';
import type {ReportedBlock} from '@/bridge/PageReports';

/** The pages of an invoice's settings, in the order in which the pager holds them. */
export const SettingsPage = {List: 0, Taxes: 1, PaymentOptions: 2, ColorAndLayout: 3, EditTax: 4} as const;

interface InvoiceSettings {
  block: ReportedBlock;
  /** The id of the tax that is being edited. Undefined for a new tax. */
  taxId?: string;
  goToPage(index: number): void;
  editTax(taxId?: string): void;
  /** Removes the sheet at once, without its closing animation. */
  onClose(): void;
  /** The following callbacks close this sheet, or open another one. */
  onDone(): void;
  onMove(): void;
  onDelete(): void;
  onPressTemplatePicker(): void;
  onPressCustomPadding(): void;
  onPressColorPicker(): void;
}

export const InvoiceSettingsContext = createContext<InvoiceSettings | null>(null);

export function useInvoiceSettings() {
  const settings = useContext(InvoiceSettingsContext);
  if (!settings) throw new Error('A page of the invoice settings stands outside their sheet');
  return settings;
}
