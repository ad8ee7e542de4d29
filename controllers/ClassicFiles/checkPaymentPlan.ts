import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {showAlert} from '@/platform/dialogs';

/**
 * Answers whether a file may go to its client; the member has been told otherwise. A plan that is locked cannot be
 * mended: a refund has changed it, not the member.
 */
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
