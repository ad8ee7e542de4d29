import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';

/** A builder's sheet that is a screen of its own. `answer` turns what a button does into the one thing it does once. */
export function useOverlaySheet(componentId: string) {
  const {actionSheetRef, close} = useUltraActionSheet();
  return {
    sheetProps: {actionSheetRef, onClose: () => NavigationAdapter.dismissOverlay(componentId)},
    close,
    answer: useSinglePress(close),
  };
}
