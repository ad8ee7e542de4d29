import {FinanceAuthController} from './FinanceAuthController';
import {FinanceController} from './FinanceController';

/** Where a phone code is asked for, its screen has signed the member in to the bank. */
export async function loadCustomer() {
  if (!FinanceController.is2FAEnabled()) await FinanceAuthController.login();
  await FinanceController.fetchCustomer();
}
