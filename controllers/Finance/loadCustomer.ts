import {ErrorType} from '@/core/ErrorType';
import type {GraphQLFailure} from '@/core/GraphQLClient';
import {FinanceAuthController} from './FinanceAuthController';
import {FinanceController} from './FinanceController';

/**
 * The screen for the phone code signs the member in to the bank. Without that screen, or if a push message has skipped
 * it, this function does it.
 */
export async function loadCustomer() {
  if (!FinanceController.is2FAEnabled()) await FinanceAuthController.login();
  try {
    await FinanceController.fetchCustomer();
  } catch (failure) {
    if ((failure as GraphQLFailure).type !== ErrorType.UNAUTHORIZED) throw failure;
    await FinanceAuthController.login();
    await FinanceController.fetchCustomer();
  }
}
