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

/** Turns a screen of its own into a sheet: back closes the sheet, and the screen goes when the sheet has closed. */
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
  useOnMount(() => tellClosed); // a link may take the sheet away, and whoever waits for an answer must hear of it

  const onClosed = () => {
    tellClosed();
    dismiss();
  };
  return {providerProps: {componentId, data, close}, wrapperProps: {scrollViewProps, actionSheetRef, onClosed}};
}
