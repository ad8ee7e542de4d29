/*
 * Parses the GraphQL documents for card authorizations and bank transactions once, when the module
 * loads, so a syntax error in a query shows up at import and not at the first request. Shared
 * field lists are spliced into the texts, which keeps the attributes of similar records alike.
 * FinanceTransactionsService sends the documents, and the parsers in parseFinanceRecords read the
 * fields selected here, so a field must be added in both places.
 */
import {parse} from '@0no-co/graphql.web';

const PROJECT = 'project { workspaceId id name }';
const CHARGE = 'amount cardLast4Digits createdAt digitalWallet merchant { category location name type } paymentMethod';
const MOVEMENT = 'direction amount balance summary createdAt';

export const ALL_AUTHORIZATIONS_QUERY = parse(`
  query Authorizations($accountId: ID!) {
    authorizations(accountId: $accountId) { id attributes { ${CHARGE} } ${PROJECT} }
  }
`);

/**
 * Each fragment repeats the shared movement fields, because fields of a fragment are returned only
 * for records of its type. BaseTransaction has neither card nor transfer fields.
 */
export const ALL_TRANSACTIONS_QUERY = parse(`
  query Transactions($accountId: ID!) {
    transactions(accountId: $accountId) {
      id
      ... on PurchaseTransaction {
        id type
        attributes {
          ${MOVEMENT} merchant { name type location } digitalWallet paymentMethod cardLast4Digits category
        }
        ${PROJECT}
      }
      ... on AchTransaction {
        id type expectedCompletionDate
        attributes {
          ${MOVEMENT} traceNumber description
          counterparty { accountNumber accountType name routingNumber }
          category
        }
        ${PROJECT}
      }
      ... on BaseTransaction { id type attributes { ${MOVEMENT} category } ${PROJECT} }
    }
  }
`);

/**
 * Unlike in the list of authorizations, the project comes without its `workspaceId` here.
 */
export const AUTHORIZATION_BY_ID_QUERY = parse(`
  query GetAuthorization($authorizationId: ID!, $customerId: ID!, $includeNonAuthorized: Boolean!) {
    getAuthorization(
      authorizationId: $authorizationId
      customerId: $customerId
      includeNonAuthorized: $includeNonAuthorized
    ) { id attributes { ${CHARGE} } project { id name } }
  }
`);

export const CONNECT_AUTHORIZATION_TO_PROJECT_MUTATION = parse(`
  mutation Mutation($authorizationId: ID!, $projectId: ID!, $customerId: ID!) {
    connectProjectToAuthorization(
      authorizationId: $authorizationId
      projectId: $projectId
      customerId: $customerId
    ) { id project { id name } }
  }
`);

/**
 * The variables are wrapped in one input object, which updateTransactionProject builds.
 */
export const CONNECT_TRANSACTION_TO_PROJECT_MUTATION = parse(`
  mutation UpdateTransaction($data: UpdateTransactionInput!) {
    updateTransaction(data: $data) {
      id
      ... on PurchaseTransaction { attributes { tags { projectId } } }
      ... on AchTransaction { attributes { tags { projectId } } }
      ... on BaseTransaction { attributes { tags { projectId } } }
    }
  }
`);
