/*
 * Starts TestFairy and then answers shakes of the phone with a question. A "Yes" opens the chat in
 * production, and elsewhere a second alert that offers the chat or TestFairy. One flag, shared by
 * all shakes of a subscription, keeps a second question from opening over the first.
 */
import {Globals} from '@/core/Globals';
import {IntercomController} from '@/core/IntercomController';
import {TestFairyController} from '@/core/TestFairyController';
import {showAlert} from '@/platform/dialogs';
import {subscribeToShakes} from '@/platform/shake';
import {rootStore} from '@/stores/rootStore';

function report() {
  const openChat = () => IntercomController.instance.openIntercomChat();
  if (Globals.IS_PROD_ENV) return openChat();
  showAlert(
    'Hi QA?',
    'Intercom or TestFairy',
    [
      {text: 'Intercom', onPress: openChat},
      {text: 'TestFairy', onPress: TestFairyController.reportAnIssue},
    ],
    {cancelable: true},
  );
}

/** Offers to report a problem when the member shakes the phone, until they have turned this off. */
export function followShakes() {
  const {preferencesStore} = rootStore;
  let isAsking = false;
  // Wraps the buttons' actions and the dismissal, so that each way out of the alert clears the
  // flag. If one didn't, later shakes would be ignored.
  const answer = (action?: () => void) => () => {
    isAsking = false;
    action?.();
  };

  TestFairyController.startTestFairy();
  return subscribeToShakes(() => {
    const choice = preferencesStore.isShakeAndScreenShotOn;
    // Only an explicit false silences the question; a choice that was never made still asks.
    if (isAsking || choice === false) return;
    isAsking = true;
    const notNow = {text: 'Not now', onPress: answer(() => preferencesStore.updateShakeAndScreenShotReports(false))};
    showAlert(
      'Would you like to report an issue to Quillnest?',
      '',
      [...(choice ? [] : [notNow]), {text: 'No', onPress: answer()}, {text: 'Yes', onPress: answer(report)}],
      {cancelable: true, onDismiss: answer()},
    );
  });
}
