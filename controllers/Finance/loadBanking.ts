import {Log} from '@/core/Log';
import {notices} from '@/navigation/notices';
import {rootStore} from '@/stores/rootStore';
import {FinanceController} from './FinanceController';
import {FinanceTransactionsController} from './FinanceTransactionsController';
import {loadCustomer} from './loadCustomer';

const CUSTOMER_FAILURE = 'Transaction info did not update\nTry again. If needed, contact support.';
const ACTIVITY_FAILURE =
  'Transactions did not update\nYour balance is correct. Try again to get transactions. If needed, contact support.';

/** Waits for all requests, even if one fails early. Until then, the screen must not say that there are no payments. */
async function loadActivity() {
  const {fetchAuthorizations, fetchTransactions} = FinanceTransactionsController;
  const loads = [FinanceController.fetchDebitCards(), fetchAuthorizations(), fetchTransactions()];
  await Promise.allSettled(loads);
  await Promise.all(loads);
}

let notice: ReturnType<typeof notices.failure> | undefined;

/** If loading fails, the old data stays and the member sees an error. */
export async function loadBanking() {
  const {financeStore} = rootStore;
  const counts = financeStore.requests.startLatest();
  notice?.hide();
  notice = undefined;
  let failure = CUSTOMER_FAILURE;
  financeStore.setLoadStatus('loading');
  try {
    await loadCustomer();
    failure = ACTIVITY_FAILURE;
    await loadActivity();
    if (counts()) financeStore.setLoadStatus('ready');
  } catch (error) {
    Log.log('Banking did not load', error);
    if (!counts()) return;
    financeStore.setLoadStatus('failed');
    notice = notices.failure(failure, loadBanking);
  }
}
