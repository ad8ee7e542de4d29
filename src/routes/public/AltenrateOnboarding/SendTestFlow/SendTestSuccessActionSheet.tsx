/*
 * Tells the member that the test was sent, in a sheet that lies in a navigation overlay. The
 * sheet's button and the Android back button only ask it to close. The overlay is removed and the
 * caller is told in onClose, so both ways end in the same place.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {TestIds} from '@/constants/TestIds';
import {useOnboardingCopyByIntent} from '@/controllers/Onboarding/onboardingCopy';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {useAndroidBackButton} from '@/src/app/Components/screens/useAndroidBackButton';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {EmailedSheet} from '@/src/routes/public/TestFlowSentSuccess/EmailedSheet';

interface SendTestSuccessProps {
  componentId: string;
  data: {
    /** Called when the sheet has closed, for whatever reason. */
    onActionButtonPressed(): void;
    /** By default, the texts depend on what the member wants to do first. */
    testSentTitle?: string;
    /**
     * An empty string also gives the default text, as it does for the title.
     */
    testSentSubTitle?: string;
  };
}

export function SendTestSuccessActionSheet({componentId, data}: SendTestSuccessProps) {
  const copy = useOnboardingCopyByIntent();
  const {actionSheetRef, close} = useUltraActionSheet();

  useAndroidBackButton(() => {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'onboarding_android_back_pressed', {
      step: 'send_test_action_sheet',
    });
    // Leaves onActionButtonPressed to onClose; calling it here too would tell the caller twice.
    close();
    return true;
  });

  return (
    <EmailedSheet
      actionSheetRef={actionSheetRef}
      title={data.testSentTitle || copy.testSentTitle}
      subtitle={data.testSentSubTitle || copy.testSentSubTitle}
      buttonText="GOT IT"
      testID={TestIds.ONBOARDING.BRANDING._TEST_SENT}
      onButtonPress={close}
      onClose={() => {
        // Comes before the callback, so that anything the caller opens is requested after this
        // overlay is dismissed.
        NavigationAdapter.dismissOverlay(componentId);
        data.onActionButtonPressed();
      }}
    />
  );
}
