/*
 * Puts the desktop-only notice in a sheet with a fixed title. The check button only asks the sheet
 * to close; removing the overlay is left to the sheet's `onClose`.
 */
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {UltraActionSheet} from '@/src/app/Components/sheets/UltraActionSheet';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {NotAvailable} from './NotAvailable';

export function NotAvailableActionSheet({componentId}: {componentId: string}) {
  const {actionSheetRef, close} = useUltraActionSheet();
  return (
    <UltraActionSheet
      actionSheetRef={actionSheetRef}
      useScrollView={false}
      onClose={() => NavigationAdapter.dismissOverlay(componentId)}
    >
      <NotAvailable withHeader title="Change to recurring invoice" onDone={close} />
    </UltraActionSheet>
  );
}
