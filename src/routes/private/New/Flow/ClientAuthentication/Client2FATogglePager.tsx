/*
 * Runs the security sheet: a pager with the switch and the consent page, which get their state and
 * actions through the context. Whether authentication is on is read from the flow, while only the
 * loading flag is local. A successful save closes the sheet, and a failed one shows an alert and
 * leaves it open for another try. During a save, the back action, the pan gesture and the backdrop
 * don't close the sheet.
 */
import {observer} from 'mobx-react-lite';
import {useRef, useState} from 'react';
import {mayHaveSucceeded} from '@/core/mayHaveSucceeded';
import {errorDetails} from '@/core/RequestError';
import {FlowController} from '@/model/controllers/FlowController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {showAlert} from '@/platform/dialogs';
import type {PagerHandle} from '@/src/app/Components/pages/Pager';
import {useModalScreen} from '@/src/app/Components/screens/useModalScreen';
import {PagerActionSheet} from '@/src/app/Components/sheets/PagerActionSheet';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {Client2FAContext} from './Client2FAContext';
import {Client2FARemoveConsent} from './Client2FARemoveConsent';
import {Client2FAToggle} from './Client2FAToggle';

/**
 * The order matters: `goToConsent` jumps to index 1, so the consent page must stay second.
 */
const PAGES = [Client2FAToggle, Client2FARemoveConsent];

/**
 * Uses the server's text only if `message` is an object with a non-empty `error_message`. A plain
 * string, null or nothing at all gives the general text.
 */
function messageOf(failure: unknown) {
  const {message} = errorDetails(failure);
  return (typeof message === 'object' && message?.error_message) || 'An error occurred please try again';
}

/**
 * An unknown flow, a missing configuration and an unset flag all count as off.
 */
const isAskedIn = (flowId: string) =>
  Boolean(FlowController.getFlowWithId(flowId)?.configuration?.requireAuthentication);

interface Client2FATogglePagerProps {
  componentId: string;
  data: {flowId: string};
}

/** Turning the code off needs the member's consent. */
export const Client2FATogglePager = observer(function Client2FATogglePager(props: Client2FATogglePagerProps) {
  const {
    componentId,
    data: {flowId},
  } = props;
  const {actionSheetRef, close} = useUltraActionSheet();
  const pager = useRef<PagerHandle>(null);
  const [isLoading, setLoading] = useState(false);
  // Not copied into state, so after a failed save the pages still show what the flow holds.
  const isOn = isAskedIn(flowId);

  const onBack = () => {
    if (!isLoading) close();
  };
  const [dismiss] = useModalScreen(componentId, {}, onBack, NavigationAdapter.ORDER._LIGHT_BOX);

  /**
   * Closes the sheet if the server has saved the change although its response was lost. Don't wait for this function:
   * without a connection, its request takes a minute to fail.
   */
  const closeIfSaved = async (requireAuthentication: boolean) => {
    await FlowController.refreshFlow({flowId});
    // Reads the flow anew, because `isOn` still has the value from the render in which the save
    // began.
    if (isAskedIn(flowId) === requireAuthentication) close();
  };

  // The new flag stands after the spread configuration and so replaces the old value. Errors are
  // caught here and the loading flag is cleared in either case, so the pages can call this without
  // waiting or catching.
  const save = async (requireAuthentication: boolean) => {
    setLoading(true);
    try {
      // Sends the whole configuration, because settings that are missing in the request could be lost.
      await FlowController.updateFlowConfiguration(flowId, {
        ...FlowController.getFlowWithId(flowId)?.configuration,
        requireAuthentication,
      });
      close();
    } catch (error) {
      showAlert('Oops...', messageOf(error));
      if (mayHaveSucceeded(error)) void closeIfSaved(requireAuthentication);
    }
    setLoading(false);
  };

  return (
    <Client2FAContext
      value={{
        flowId,
        isOn,
        isLoading,
        save,
        goToConsent: () => pager.current?.goToPageIndex(1),
        goBack: () => pager.current?.goBack(),
      }}
    >
      <PagerActionSheet
        ref={pager}
        actionSheetRef={actionSheetRef}
        onClose={dismiss}
        actionSheetProps={{
          enablePanDownToClose: !isLoading,
          backdropPressBehavior: isLoading ? 'none' : 'close',
          accessibilityLabel: 'Security settings',
        }}
        tabs={PAGES}
      />
    </Client2FAContext>
  );
});
