import {ErrorType} from '@/core/ErrorType';
import type {GraphQLFailure} from '@/core/GraphQLClient';
import {FinanceAuthController} from './FinanceAuthController';
import {FinanceController} from './FinanceController';

/** Where a phone code is asked for, its screen has signed the member in to the bank; a push message leads past it. */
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
