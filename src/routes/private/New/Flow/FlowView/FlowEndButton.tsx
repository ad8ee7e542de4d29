/*
 * Chooses the button at the right end of the title bar, or none. The checks run in order and the
 * first match wins: the onboarding test, then missing data or a hidden attach button, then
 * publishing changes to a file that is no longer a draft, and last the general button of the
 * screen.
 */
import {observer} from 'mobx-react-lite';
import {useEffect} from 'react';
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import {injectJavaScript} from '@/bridge/WebViewController';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {Colors} from '@/constants/Colors';
import {FlowStatus} from '@/constants/FlowStatus';
import {TestIds} from '@/constants/TestIds';
import {AppEventBus} from '@/core/AppEventBus';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {QNNavBarButton} from '@/src/routes/public/TopBar/QNNavBarButton';
import type {FlowTitleContainerProps} from './FlowTitleContainer';
import type {useOnboardingFile} from './useOnboardingFile';

/**
 * Explains in a sheet why there is nothing to publish, and clears the selection in the web page.
 */
function onNothingToPublish() {
  void ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.CantPublishWithoutChanges});
  injectJavaScript(FlowBuilderCommands.unselectAll());
}

type OnboardingFile = ReturnType<typeof useOnboardingFile>;

/** The last step of a new member's onboarding: sends the sample file to the member's own email address. */
function SendTestButton({skipOnPress, sendTestFlowOnPress}: OnboardingFile) {
  // The event runs `skipOnPress`, while a press on the button runs `sendTestFlowOnPress`.
  const onConfirmed = useLatestCallback(skipOnPress);
  useEffect(() => {
    const subscription = AppEventBus.instance.addListener(EVENT.FLOW._SEND_TEST_FLOW_BUTTON, onConfirmed);
    // Without this, a removed button would still react to the event.
    return () => subscription.remove();
  }, [onConfirmed]);
  return (
    <QNNavBarButton
      buttonText="SEND TEST"
      backgroundColor={Colors._QUILLNEST}
      onPress={() => void sendTestFlowOnPress()}
      testID={TestIds.FLOW.BUILDER._SEND_TEST_FLOW_BUTTON}
    />
  );
}

/** The main button in the title bar. It publishes, attaches or shares the file, depending on the file's status. */
export const FlowEndButton = observer(function FlowEndButton({
  data,
  screen,
  builder: {builder, event},
  onboarding,
}: FlowTitleContainerProps & {onboarding: OnboardingFile}) {
  const {isForceEdit, isDirty, isUndoRedo, showTestFlow} = builder;
  if (showTestFlow) return <SendTestButton {...onboarding} />;
  if (!screen.flowId || !screen.workspace || data.hideAttachButton) return null;

  const flow = screen.getFlow();
  // If the file is not found, this is false, so edit mode shows PUBLISH and other modes show no
  // button.
  const isDraft = flow?.status === FlowStatus.DRAFT;
  if (!isDraft && isForceEdit) {
    return <QNNavBarButton buttonText="PUBLISH" onPress={isDirty ? event.publish : onNothingToPublish} />;
  }
  // Edit mode gets this far only with a draft, so the second half matters for a scheduled draft:
  // it gets the button back once it has changes and `isUndoRedo` is set.
  if ((isDraft && !flow.scheduledToBeSent) || (isForceEdit && isDirty && isUndoRedo)) {
    return <QNNavBarButton buttonText={screen.titleCtaText} onPress={screen.triggerEmailSending} />;
  }
  return null;
});
