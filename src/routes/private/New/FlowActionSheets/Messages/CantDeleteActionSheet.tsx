/*
 * Shows why something can't be deleted, with a single button that closes the sheet. The texts come
 * from `cantDeleteTexts`, and the same component serves as an overlay or as a builder sheet.
 */
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {ConfirmDeclineActionSheet} from '@/src/app/Components/sheets/ConfirmDeclineActionSheet';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {type CantDeleteData, cantDeleteTexts} from './cantDeleteTexts';

interface CantDeleteActionSheetProps {
  componentId?: string;
  data: CantDeleteData;
  /** Only set if this is one of the builder's own sheets. An overlay dismisses itself. */
  onClose?(): void;
}

export function CantDeleteActionSheet({componentId, data, onClose}: CantDeleteActionSheetProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  // Used only when no `onClose` was passed. Without a `componentId` there is no overlay to
  // dismiss, so it does nothing.
  const dismiss = () => {
    if (componentId) NavigationAdapter.dismissOverlay(componentId);
  };
  return (
    <ConfirmDeclineActionSheet
      {...cantDeleteTexts(data)}
      actionSheetRef={actionSheetRef}
      confirmButtonText="GOT IT"
      onDone={close}
      onClose={onClose ?? dismiss}
    />
  );
}
