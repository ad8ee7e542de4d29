import {useState} from 'react';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {Navigation} from '@/platform/navigation';

/** Without a way back, `close` is absent: nothing lies below the first screen of a tab. */
export function useCloseScreen(componentId: string) {
  const [presentation] = useState(() => Navigation.presentationOf(componentId) ?? 'root');
  const dismissModal = () => NavigationAdapter.dismissModal(componentId, 'way back');
  const close = {
    root: undefined,
    pushed: () => NavigationAdapter.pop(componentId),
    modal: dismissModal,
    sheet: dismissModal,
    overlay: () => NavigationAdapter.dismissOverlay(componentId),
  }[presentation];
  return {presentation, close};
}
