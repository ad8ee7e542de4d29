import {type RefObject, useRef} from 'react';
import type {BottomSheetHandle} from '@/platform/bottomSheet/types';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

interface ActionSheetHandle extends BottomSheetHandle {
  /** 0 is the lowest snap point, -1 means closed. Undefined until the sheet first stops. */
  sheetStateIndex?: number;
}

export type ActionSheetRef = RefObject<ActionSheetHandle | null>;

/** The sheet opens when the screen is mounted. */
export function useUltraActionSheet() {
  const actionSheetRef: ActionSheetRef = useRef(null);
  const open = () => actionSheetRef.current?.snapToIndex(0);
  const close = () => actionSheetRef.current?.close();
  useOnMount(open);
  return {actionSheetRef, open, close};
}
