/*
 * Picks the wording of one alert by the kind of payment and answers at once, without waiting for
 * the member to press the button.
 */
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {showAlert} from '@/platform/dialogs';

type PayableFile = Partial<Pick<NonRealmWorkspaceFile, 'type' | 'paymentType' | 'hasMilestonePayment'>>;

/** Shows an alert and returns true if the app can't show the file's payments yet. */
export function warnAboutUnsupportedPayments(file: PayableFile, onPress?: () => void) {
  const isRecurring = file.paymentType === 'recurring';
  if (!isRecurring && !file.hasMilestonePayment) return false;
  // Recurring wins if both apply: a recurring file that also has a milestone payment is announced
  // as recurring.
  const [kind, start] = isRecurring ? ['recurring', 'Recurring'] : ['milestone', 'Milestone'];
  showAlert(
    `Support for ${kind} payments coming soon!`,
    `\nThe ${file.type} you are trying to access contains a ${kind} payment. ${start} payments aren't currently supported on the mobile app. We are working hard on this feature.`,
    [{text: 'Got it', onPress}],
  );
  return true;
}
