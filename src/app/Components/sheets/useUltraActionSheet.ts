import {type RefObject, useRef} from 'react';
import type {BottomSheetHandle} from '@/platform/bottomSheet/types';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

interface ActionSheetHandle extends BottomSheetHandle {
  /** Where the sheet came to rest last: -1 closed, 0 its lowest snap point. Absent until then. */
  sheetStateIndex?: number;
}

export type ActionSheetRef = RefObject<ActionSheetHandle | null>;

/** The handle by which a screen moves its sheet, which slides up as soon as the screen is there. */
export function useUltraActionSheet() {
  const actionSheetRef: ActionSheetRef = useRef(null);
  const open = () => actionSheetRef.current?.snapToIndex(0);
  const close = () => actionSheetRef.current?.close();
  useOnMount(open);
  return {actionSheetRef, open, close};
}
