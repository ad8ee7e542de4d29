/*
 * Explains in a sheet what displaying the expiration date does; its button just closes the sheet
 * through the hook that also supplies the ref and the closing handler, and no setting is changed.
 */
import {ConfirmDeclineActionSheet} from '@/src/app/Components/sheets/ConfirmDeclineActionSheet';
import {useActionsUltraActionSheet} from '@/src/app/Components/sheets/useActionsUltraActionSheet';

export function DisplayExpirationDateInfoActionSheet({componentId}: {componentId: string}) {
  const {providerProps, wrapperProps} = useActionsUltraActionSheet({componentId, data: undefined});
  return (
    <ConfirmDeclineActionSheet
      actionSheetRef={wrapperProps.actionSheetRef}
      onClose={wrapperProps.onClosed}
      title="Display expiration date in file"
      text="A widget will be displayed on your file indicating when it expires."
      confirmButtonText="GOT IT"
      onDone={providerProps.close}
    />
  );
}
