import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {showAlert} from '@/platform/dialogs';

/** A file that can't be edited passes, because the member could not correct it. */
export function checkPaymentPlan(file: NonRealmWorkspaceFile) {
  const {subtraction, describingText} = file.getPricingSubtractObject();
  if (!subtraction || !file.canEdit()) return true;
  showAlert(
    "Payment plan total doesn't match Grand Total",
    `\nLets make sure you don't ${describingText === 'more' ? 'overcharge' : 'undercharge'}.\nMake sure your payment plan total matches the grand total.`,
    [{text: 'Got it'}],
  );
  return false;
}
