import {useRef} from 'react';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import type {ScreenAnalytics} from '@/src/app/Components/screens/ScreenAnalytics';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {useModalScreen} from '@/src/app/Components/screens/useModalScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';

interface ActionsSheetOptions<Data> {
  componentId: string;
  data: Data;
  analytics?: ScreenAnalytics;
  /** `scrollEnabled` false puts the content outside a scroll view. */
  scrollViewProps?: {scrollEnabled?: boolean};
  /** How the screen was opened, a value of `NavigationAdapter.ORDER`. */
  modalType?: string;
}

/** Turns a screen into a sheet. The back button closes the sheet, and the screen closes when the sheet has closed. */
export function useActionsUltraActionSheet<Data extends {onClosed?(): void} | undefined>({
  componentId,
  data,
  analytics,
  scrollViewProps,
  modalType = NavigationAdapter.ORDER._LIGHT_BOX,
}: ActionsSheetOptions<Data>) {
  const {actionSheetRef, close} = useUltraActionSheet();
  const [dismiss] = useModalScreen(componentId, analytics, close, modalType);
  const isTold = useRef(false);
  const tellClosed = useLatestCallback(() => {
    if (isTold.current) return;
    isTold.current = true;
    data?.onClosed?.();
  });
  useOnMount(() => tellClosed); // a link may close the screen, and callers may be waiting for `onClosed`

  const onClosed = () => {
    tellClosed();
    dismiss();
  };
  return {providerProps: {componentId, data, close}, wrapperProps: {scrollViewProps, actionSheetRef, onClosed}};
}
