import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';

/** `answer` wraps a button's callback: the sheet closes after it, and only the first tap counts. */
export function useOverlaySheet(componentId: string) {
  const {actionSheetRef, close} = useUltraActionSheet();
  return {
    sheetProps: {actionSheetRef, onClose: () => NavigationAdapter.dismissOverlay(componentId)},
    close,
    answer: useSinglePress(close),
  };
}
