/*
 * Connects each GraphQL document with the variables it needs and the type of its answer. The
 * answer types are claims for the compiler only: nothing is checked here, and records still have
 * the server's shape until parseFinanceRecords converts them.
 */
import {GraphQLClient} from '@/core/GraphQLClient';
import {
  ALL_AUTHORIZATIONS_QUERY,
  ALL_TRANSACTIONS_QUERY,
  AUTHORIZATION_BY_ID_QUERY,
  CONNECT_AUTHORIZATION_TO_PROJECT_MUTATION,
  CONNECT_TRANSACTION_TO_PROJECT_MUTATION,
} from './FinanceTransactionsQueries';
import type {ServerAuthorization, ServerTransaction} from './parseFinanceRecords';

type OfAccount = {accountId: string};
type OfAuthorization = {customerId: string; authorizationId: string};

export const FinanceTransactionsService = {
  getAllAuthorizations: (account: OfAccount) =>
    GraphQLClient.executeQuery<{authorizations: ServerAuthorization[]}>(ALL_AUTHORIZATIONS_QUERY, account),

  getAllTransactions: (account: OfAccount) =>
    GraphQLClient.executeQuery<{transactions: ServerTransaction[]}>(ALL_TRANSACTIONS_QUERY, account),

  getAuthorizationById: (wanted: OfAuthorization & {includeNonAuthorized: boolean}) =>
    GraphQLClient.executeQuery<{getAuthorization: ServerAuthorization}>(AUTHORIZATION_BY_ID_QUERY, wanted),

  // `change` is sent unaltered, so its keys must match the variable names in the mutation.
  updateAuthorizationProject: (change: OfAuthorization & {projectId: string}) =>
    GraphQLClient.executeMutation(CONNECT_AUTHORIZATION_TO_PROJECT_MUTATION, change),

  // The project moves into `tags`, and the rest stays beside it: {accountId: 'a', transactionId:
  // 't', projectId: 'p'} is sent as {data: {accountId: 'a', transactionId: 't', tags: {projectId:
  // 'p'}}}.
  updateTransactionProject: ({projectId, ...transaction}: OfAccount & {transactionId: string; projectId: string}) =>
    GraphQLClient.executeMutation(CONNECT_TRANSACTION_TO_PROJECT_MUTATION, {data: {...transaction, tags: {projectId}}}),
};
