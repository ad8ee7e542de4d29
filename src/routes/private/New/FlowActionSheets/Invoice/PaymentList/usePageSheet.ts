import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';

/** What each sheet of the list is given besides its own. */
export interface PageSheetData {
  title: string;
  /** The sheet has closed. It must dismiss the overlay. */
  onClose?(componentId: string): void;
}

export function usePageSheet(componentId: string, {onClose}: Pick<PageSheetData, 'onClose'>) {
  const {actionSheetRef, close} = useUltraActionSheet();
  return {close, sheetProps: {actionSheetRef, onClose: () => onClose?.(componentId)}};
}
