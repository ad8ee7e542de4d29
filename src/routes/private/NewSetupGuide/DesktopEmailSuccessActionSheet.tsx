/*
 * Confirms in a sheet with a single button that a link was emailed. The hook supplies both ends of
 * the closing: the button starts it with `close`, and the sheet reports through `onClosed`.
 */
import {TestIds} from '@/constants/TestIds';
import {useActionsUltraActionSheet} from '@/src/app/Components/sheets/useActionsUltraActionSheet';
import {EmailedSheet} from '@/src/routes/public/TestFlowSentSuccess/EmailedSheet';

export function DesktopEmailSuccessActionSheet({componentId}: {componentId: string}) {
  const {providerProps, wrapperProps} = useActionsUltraActionSheet({componentId, data: undefined});
  return (
    <EmailedSheet
      actionSheetRef={wrapperProps.actionSheetRef}
      title="A link was emailed"
      subtitle="Check your email and open the link on your desktop."
      buttonText="GOT IT"
      testID={TestIds.SETUP_GUIDE._UNLOCK_DESKTOP_EMAIL_SUCCESS}
      onButtonPress={providerProps.close}
      onClose={wrapperProps.onClosed}
    />
  );
}
