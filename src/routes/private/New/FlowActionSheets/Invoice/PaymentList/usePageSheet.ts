import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';

export interface PageSheetData {
  title: string;
  /** Called when the sheet has closed. Must dismiss the overlay. */
  onClose?(componentId: string): void;
}

export function usePageSheet(componentId: string, {onClose}: Pick<PageSheetData, 'onClose'>) {
  const {actionSheetRef, close} = useUltraActionSheet();
  return {close, sheetProps: {actionSheetRef, onClose: () => onClose?.(componentId)}};
}
