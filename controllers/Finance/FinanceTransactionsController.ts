/*
 * Loads the account's authorizations and transactions into `financeStore` and attaches projects to
 * them. Both fetches go through `fetchList`, which needs the customer's account id, so
 * `FinanceController.fetchCustomer` has to run first. The updates hand the stored list and a
 * `send` function to `connectProject`, and resolve to whether the change was accepted. Fetches
 * reject on failure, while `getAuthorizationById` returns null.
 */
import {DatadogLogger} from '@/core/DatadogLogger';
import {ErrorType} from '@/core/ErrorType';
import type {GraphQLFailure} from '@/core/GraphQLClient';
import {Log} from '@/core/Log';
import type {FinanceAuthorization, ProjectReference} from '@/stores/financeRecords';
import {rootStore} from '@/stores/rootStore';
import {connectProject} from './connectProject';
import {FinanceTransactionsService} from './FinanceTransactionsService';
import {fetchTracked} from './fetchTracked';
import {parseServerAuthorization, parseServerTransaction} from './parseFinanceRecords';

const {financeStore} = rootStore;

const accountId = () => financeStore.customer?.primaryAccount.id ?? '';

/**
 * Derives the texts and keys from `name`: `transactions` gives the key `getTransactions` and the
 * URL `api/graphql/transactions`. That URL and the context only describe the request for tracking.
 * The request itself is made by `load`.
 */
async function fetchList(
  name: 'authorizations' | 'transactions',
  load: (account: {accountId: string}) => Promise<void>,
) {
  const context = {accountId: accountId()};
  const title = name === 'authorizations' ? 'Authorizations' : 'Transactions';
  // Stops before `fetchTracked`, so a call that comes too early sends nothing and isn't tracked as
  // a failed request.
  if (!context.accountId) {
    DatadogLogger.log(`Tried fetching ${name} before there's a customer`);
    throw new Error(`fetch${title} - missing finance customer`);
  }
  await fetchTracked({
    key: `get${title}`,
    url: `api/graphql/${name}`,
    context,
    load: () => load(context),
    notFound: `${title} for current finance account not found`,
    otherFailure: `Failed fetching ${name} for current accountId with error:`,
    failure: `Failed fetching user's ${name}`,
  });
}

export const FinanceTransactionsController = {
  getAuthorizations: () => financeStore.authorizations,
  getTransactions: () => financeStore.transactions,

  fetchAuthorizations: () =>
    fetchList('authorizations', async account => {
      const {authorizations} = await FinanceTransactionsService.getAllAuthorizations(account);
      // The whole list is parsed before the store is set, so an error in one record leaves the old
      // list in place.
      financeStore.setAuthorizations(authorizations.map(parseServerAuthorization));
    }),

  fetchTransactions: () =>
    fetchList('transactions', async account => {
      const {transactions} = await FinanceTransactionsService.getAllTransactions(account);
      financeStore.setTransactions(transactions.map(parseServerTransaction));
    }),

  // Returns null for a missing authorization and for any other failure alike. Only the log
  // differs: a missing one is expected and gets a plain entry, while the others go to Datadog with
  // their error.
  async getAuthorizationById(customerId: string, authorizationId: string): Promise<FinanceAuthorization | null> {
    try {
      const wanted = {customerId, authorizationId, includeNonAuthorized: true};
      return parseServerAuthorization((await FinanceTransactionsService.getAuthorizationById(wanted)).getAuthorization);
    } catch (failure) {
      const {type, error} = failure as GraphQLFailure;
      if (type === ErrorType.NOT_FOUND) Log.log('No such authorization');
      else {
        const reason = JSON.stringify(error);
        DatadogLogger.log(`Failed fetching project for authorizationId: ${authorizationId} with error: ${reason}`);
      }
      return null;
    }
  },

  updateAuthorizationProject: ({
    customerId,
    authorizationId,
    project,
  }: {
    customerId: string;
    authorizationId: string;
    project: ProjectReference;
  }) =>
    connectProject({
      kind: 'authorization',
      owner: {customerId},
      id: authorizationId,
      project,
      stored: financeStore.authorizations,
      // A function and not a promise, so `connectProject` decides when the request starts, for
      // example after an earlier change to the same entry.
      send: () =>
        FinanceTransactionsService.updateAuthorizationProject({customerId, authorizationId, projectId: project.id}),
    }),

  updateTransactionProject({transactionId, project}: {transactionId: string; project: ProjectReference}) {
    // Read once, so that `owner` and the later request name the same account even if the customer
    // in the store changes before `send` runs.
    const account = {accountId: accountId()};
    return connectProject({
      kind: 'transaction',
      owner: account,
      id: transactionId,
      project,
      stored: financeStore.transactions,
      send: () =>
        FinanceTransactionsService.updateTransactionProject({...account, transactionId, projectId: project.id}),
    });
  },
};
